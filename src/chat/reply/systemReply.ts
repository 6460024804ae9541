import { TAVI_RO_BOT } from '@/core/constants/assistant'
import type { CardMessageType } from '@/core/constants/cardKinds'
import { randomUUID } from '@/core/platform/randomId'
import type { LabelKey } from '@/core/translation/keys'
import type { ChatMessage, MessageOf, PayloadOf } from '@/core/types/chat'
import type { EditIntent } from '@/core/types/chatPayloads'
import { isOfType } from '@/core/utils/chatMessages'

const template = <Type extends CardMessageType>(type: Type, text: LabelKey = '') => ({
  type,
  text,
  user: TAVI_RO_BOT,
  processedTransactions: [],
})

type Template<Type extends CardMessageType> = ReturnType<typeof template<Type>>

/** What the assistant answers with, by name. Where the text is empty, a card says it. */
export const SYSTEM_REPLY = {
  HELP: template('HELP', 'messagesReply.helpTutorial'),
  PERIOD: template('PERIOD', 'chat.periodShow'),
  /** For a transaction that is to be changed or deleted. */
  PERIOD_OF_ONE: template('PERIOD', 'chat.periodEdit'),
  REPORT_TRANSACTION_SELECT_TYPE: template(
    'REPORT_TRANSACTION_SELECT_TYPE',
    'chat.groupReportShow',
  ),
  LIST_TRANSACTION: template('LIST_TRANSACTION'),
  LIST_EXPENSE: template('LIST_EXPENSE'),
  LIST_INCOME: template('LIST_INCOME'),
  LIST_SEND_MONEY: template('LIST_SEND_MONEY'),
  REPORT_TRANSACTIONS: template('REPORT_TRANSACTIONS'),
  TUTORIAL_ADD_INCOME: template('TUTORIAL_ADD_INCOME'),
  TUTORIAL_ADD_EXPENSE: template('TUTORIAL_ADD_EXPENSE'),
  TUTORIAL_SEND_MONEY: template('TUTORIAL_SEND_MONEY'),
  ADD_INCOME_GROUP: template('MISC', 'messagesReply.addIncomeWarning'),
  SEND_MONEY_WARNING: template('MISC', 'messagesReply.sendMoneyWarning'),
  /** Of incomes and expenses alike: the payload tells which. */
  ADD_TRANSACTION: template('ADD_INCOME'),
  ADD_MULTIPLE_TRANSACTION: template(
    'ADD_MULTIPLE_TRANSACTION',
    'messagesReply.addMultipleTransaction',
  ),
  EDIT_TRANSACTION: template('EDIT_TRANSACTION'),
  DELETE_TRANSACTION: template('DELETE_TRANSACTION', 'messagesReply.deletedTransaction'),
  SELECT_MEMBERS_SPLIT_BILL: template(
    'SELECT_MEMBERS_SPLIT_BILL',
    'messagesReply.selectMemberSplit',
  ),
  SELECT_RECIPIENT_SEND_MONEY: template('SELECT_RECIPIENT_SEND_MONEY'),
  SEND_MONEY_SUCCESS: template('SEND_MONEY_SUCCESS'),
  INVITE_MEMBER: template('INVITE_MEMBER'),
} as const

/**
 * Returns what the user wants to do with the transaction whose period a message asks for. Earlier releases stored
 * only the text of the question, which does not tell a change from a deletion.
 */
export function getEditIntent(question?: ChatMessage): EditIntent | undefined {
  const isQuestion = isOfType(question, ['LIST_TRANSACTION_SELECT_PERIOD'])
  const intent = isQuestion ? question.payload?.intent : undefined
  return intent ?? (question?.text === SYSTEM_REPLY.PERIOD_OF_ONE.text ? 'UPDATE' : undefined)
}

/** A new message from a template, with what its card shows. */
export const toMessage = <Type extends CardMessageType>(
  reply: Template<Type>,
  payload?: PayloadOf<Type>,
) =>
  ({
    ...reply,
    _id: randomUUID(),
    createdAt: new Date().toISOString(),
    ...(payload && { payload }),
  }) as object as MessageOf<Type>
