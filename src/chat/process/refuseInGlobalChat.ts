import type { ReplyType } from '@/chat/act/ChatAnalyzer'
import { MESSAGE_RESPONSE } from '@/chat/reply/messageResponse'
import type { UNSUPPORTED_INTENTS } from '@/chat/understand/unsupportedIntents'
import type { ProcessingContext } from './ProcessingContext'

type Refusal = keyof ReturnType<typeof MESSAGE_RESPONSE>

type OfferedType = Exclude<ReplyType, (typeof UNSUPPORTED_INTENTS)[number]>

/**
 * The reply that refuses a request in the global chat, by the type of the request. Requests that need no profile are
 * not refused, so their value is null.
 */
const REFUSALS: Record<OfferedType, Refusal | null> & Partial<Record<ReplyType, Refusal | null>> = {
  MISC: null,
  CANCEL: null,
  HELP: null,
  TUTORIAL_ADD_EXPENSE: null,
  TUTORIAL_ADD_INCOME: null,

  ADD_EXPENSE: 'CANT_ADD_TRANSACTION',
  ADD_INCOME: 'CANT_ADD_INCOME',
  ADD_MULTIPLE_TRANSACTION: null,
  SELECT_MEMBERS_SPLIT_BILL: 'CANT_SPLIT_BILL',
  SEND_MONEY: null,
  INPUT_MONEY: 'CANT_SEND_MONEY',
  SELECT_RECIPIENT_SEND_MONEY: null,

  UPDATE: 'CANT_SHOW_HISTORY',
  DELETE: 'CANT_SHOW_HISTORY',
  LIST: 'CANT_SHOW_HISTORY',
  LIST_EXPENSE: 'CANT_SHOW_HISTORY',
  LIST_INCOME: 'CANT_SHOW_HISTORY',
  LIST_SEND_MONEY: 'CANT_SHOW_HISTORY',
  LIST_TRANSACTION_SELECT_PERIOD: null,
  LIST_EXPENSE_SELECT_PERIOD: null,
  LIST_INCOME_SELECT_PERIOD: null,
  LIST_SEND_MONEY_SELECT_PERIOD: null,

  REPORT_TRANSACTIONS: 'CANT_SHOW_REPORT',
  REPORT_TRANSACTION_SELECT_PERIOD: 'CANT_SHOW_REPORT',
  REPORT_TRANSACTION_SELECT_TYPE: null,
  REPORT_DEBT: null,
  REPORT_RECEIVABLE: null,
  REPORT_EXPENSE: null,
  REPORT_EXPENSE_SELECT_PERIOD: null,
  REPORT_PAID_BY_YOU: null,
  REPORT_PAID_BY_YOU_SELECT_PERIOD: null,
  REPORT_OTHER_PAID_FOR_YOU: null,
  REPORT_OTHER_PAID_FOR_YOU_SELECT_PERIOD: null,
  REPORT_SEND_MONEY: null,
  REPORT_SEND_MONEY_SELECT_PERIOD: null,
  REPORT_MONEY_RECEIVED: null,
  REPORT_MONEY_RECEIVED_SELECT_PERIOD: null,
}

const LIST_REFUSALS: readonly Refusal[] = ['CANT_SHOW_HISTORY', 'CANT_SHOW_REPORT']

/**
 * Refuses requests that need a profile if they were sent in the global chat. Returns whether the request was refused.
 */
export function refuseInGlobalChat(type: ReplyType, context: ProcessingContext): boolean {
  const refusal = context.isGlobal && REFUSALS[type]
  if (!refusal) return false
  // After refusing a payment, end the conversation. Otherwise, the next message would continue it.
  if (!LIST_REFUSALS.includes(refusal)) context.endConversation()
  context.postMessages(MESSAGE_RESPONSE()[refusal])
  return true
}
