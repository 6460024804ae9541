import { TAVI_RO_BOT } from '@/core/constants/assistant'
import type { CardMessageType } from '@/core/constants/cardKinds'
import { randomUUID } from '@/core/platform/randomId'
import type { LabelKey } from '@/core/translation/keys'
import type { ChatMessage, MessageOf, PayloadOf } from '@/core/types/chat'
import type { EditIntent } from '@/core/types/chatPayloads'
import { isMessageOfType } from '@/core/utils/chatMessages'

const createTemplate = <Type extends CardMessageType>(type: Type, text: LabelKey = '') => ({
  type,
  text,
  user: TAVI_RO_BOT,
  processedTransactions: [],
})

type Template<Type extends CardMessageType> = ReturnType<typeof createTemplate<Type>>

/** Templates for the assistant's replies with a card. The text is empty if the card shows everything. */
export const SYSTEM_REPLY = {
  HELP: createTemplate('HELP', 'messagesReply.helpTutorial'),
  PERIOD: createTemplate('PERIOD', 'chat.periodShow'),
  /** Asks for the period of the transaction that the user wants to edit or delete. */
  PERIOD_OF_ONE: createTemplate('PERIOD', 'chat.periodEdit'),
  REPORT_TRANSACTION_SELECT_TYPE: createTemplate(
    'REPORT_TRANSACTION_SELECT_TYPE',
    'chat.groupReportShow',
  ),
  LIST_TRANSACTION: createTemplate('LIST_TRANSACTION'),
  LIST_EXPENSE: createTemplate('LIST_EXPENSE'),
  LIST_INCOME: createTemplate('LIST_INCOME'),
  LIST_SEND_MONEY: createTemplate('LIST_SEND_MONEY'),
  REPORT_TRANSACTIONS: createTemplate('REPORT_TRANSACTIONS'),
  TUTORIAL_ADD_INCOME: createTemplate('TUTORIAL_ADD_INCOME'),
  TUTORIAL_ADD_EXPENSE: createTemplate('TUTORIAL_ADD_EXPENSE'),
  TUTORIAL_SEND_MONEY: createTemplate('TUTORIAL_SEND_MONEY'),
  ADD_INCOME_GROUP: createTemplate('MISC', 'messagesReply.addIncomeWarning'),
  SEND_MONEY_WARNING: createTemplate('MISC', 'messagesReply.sendMoneyWarning'),
  /** Used for both income and expenses. The payload contains the transaction's type. */
  ADD_TRANSACTION: createTemplate('ADD_INCOME'),
  ADD_MULTIPLE_TRANSACTION: createTemplate(
    'ADD_MULTIPLE_TRANSACTION',
    'messagesReply.addMultipleTransaction',
  ),
  EDIT_TRANSACTION: createTemplate('EDIT_TRANSACTION'),
  DELETE_TRANSACTION: createTemplate('DELETE_TRANSACTION', 'messagesReply.deletedTransaction'),
  SELECT_MEMBERS_SPLIT_BILL: createTemplate(
    'SELECT_MEMBERS_SPLIT_BILL',
    'messagesReply.selectMemberSplit',
  ),
  SELECT_RECIPIENT_SEND_MONEY: createTemplate('SELECT_RECIPIENT_SEND_MONEY'),
  SEND_MONEY_SUCCESS: createTemplate('SEND_MONEY_SUCCESS'),
  INVITE_MEMBER: createTemplate('INVITE_MEMBER'),
} as const

/**
 * If a message asks for the period of a transaction, returns whether the user wants to edit or delete the
 * transaction. Messages from earlier releases do not contain this, so the function returns `UPDATE` for them.
 */
export function getEditIntent(question?: ChatMessage): EditIntent | undefined {
  const isQuestion = isMessageOfType(question, ['LIST_TRANSACTION_SELECT_PERIOD'])
  const intent = isQuestion ? question.payload?.intent : undefined
  return intent ?? (question?.text === SYSTEM_REPLY.PERIOD_OF_ONE.text ? 'UPDATE' : undefined)
}

/** Creates a message from a template, with the payload for its card. */
export const createReply = <Type extends CardMessageType>(
  template: Template<Type>,
  payload?: PayloadOf<Type>,
) =>
  ({
    ...template,
    _id: randomUUID(),
    createdAt: new Date().toISOString(),
    ...(payload && { payload }),
  }) as object as MessageOf<Type>
