import type { CardMessage, PayloadOf } from '@/core/types/chat'

/** The contents of cards that explain how to record a transaction by sending a message. */
export const TUTORIALS = {
  TUTORIAL_ADD_INCOME: {
    transactionType: 'INCOME',
    tutorialTitle: 'messagesReply.addIncomeTutorial',
    tutorialExample: 'messagesReply.exampleAddIncome',
    messageType: 'TUTORIAL_ADD_INCOME',
  },
  TUTORIAL_ADD_EXPENSE: {
    transactionType: 'EXPENSE',
    tutorialTitle: 'messagesReply.addExpenseTutorial',
    tutorialExample: 'messagesReply.exampleAddExpense',
    messageType: 'TUTORIAL_ADD_EXPENSE',
  },
  TUTORIAL_SEND_MONEY: {
    transactionType: 'TUTORIAL_SEND_MONEY',
    tutorialTitle: 'messagesReply.sendMoneyTutorial',
    tutorialExample: 'messagesReply.exampleSendMoney',
    messageType: 'TUTORIAL_SEND_MONEY',
  },
} as const satisfies { [Type in CardMessage<'tutorial'>['type']]: PayloadOf<Type> }
