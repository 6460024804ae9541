import type { CardMessageType } from '@/core/constants/cardKinds'
import { ACTION_SKIP } from '@/core/constants/messageTypes'
import type { ChatMessage, PayloadOf } from '@/core/types/chat'
import type { ChatMember, ChatPayloads } from '@/core/types/chatPayloads'

/** What the server's form of a message has room for. */
interface KeptData {
  /** Lies beside the text, as JSON. */
  details?: unknown
  members?: readonly ChatMember[]
  amount?: number | string
  period?: ChatPayloads['report']['period']
  list?: ChatPayloads['multipleTransactions']['transactionGroups']
  report?: NonNullable<ChatPayloads['report']['transactionReport']>['transactionReport']
}

/** A stored card may lack what its kind usually has. */
type Keep<Data> = (data: Partial<Data>, ownId: string) => KeptData

/** The server writes the others itself. */
type KeptKind = Exclude<CardMessageType, (typeof ACTION_SKIP)[number]>

const isKept = (kind: CardMessageType): kind is KeptKind =>
  !ACTION_SKIP.some((skipped) => skipped === kind)

/** The text says it all, or the kind of the message does. */
const nothing = () => ({})

const reportPeriod: Keep<ChatPayloads['selectPeriod']> = (data) => ({
  details: data.reportPeriod,
})

const report: Keep<ChatPayloads['report']> = ({ period, transactionReport }) => ({
  period,
  report: transactionReport?.transactionReport,
})

const bill: Keep<ChatPayloads['splitBill']> = (data) => ({
  details: data.transactionParams,
  amount: data.transactionParams?.amount,
  members: data.transactionMembers,
})

/** What a card keeps on the server, by the kind of message. `toCard` finds it there again. */
const keptData: { [Type in KeptKind]: Keep<PayloadOf<Type>> } = {
  MISC: nothing,
  HELP: nothing,
  INVITE_MEMBER: nothing,
  USER_PROFILE_DEACTIVATED: nothing,

  TUTORIAL_ADD_INCOME: nothing,
  TUTORIAL_ADD_EXPENSE: nothing,
  TUTORIAL_SEND_MONEY: nothing,

  PERIOD: nothing,
  LIST_TRANSACTION_SELECT_PERIOD: ({ intent }) => (intent ? { details: { intent } } : {}),
  LIST_EXPENSE_SELECT_PERIOD: nothing,
  LIST_INCOME_SELECT_PERIOD: nothing,
  LIST_SEND_MONEY_SELECT_PERIOD: nothing,
  REPORT_TRANSACTION_SELECT_TYPE: nothing,
  REPORT_TRANSACTION_SELECT_PERIOD: nothing,
  REPORT_INCOME_SELECT_PERIOD: nothing,
  REPORT_EXPENSE_SELECT_PERIOD: reportPeriod,
  REPORT_PAID_BY_YOU_SELECT_PERIOD: reportPeriod,
  REPORT_OTHER_PAID_FOR_YOU_SELECT_PERIOD: reportPeriod,
  REPORT_SEND_MONEY_SELECT_PERIOD: reportPeriod,
  REPORT_MONEY_RECEIVED_SELECT_PERIOD: reportPeriod,

  REPORT_TRANSACTIONS: report,
  REPORT_DEBT: report,
  REPORT_RECEIVABLE: report,
  REPORT_EXPENSE: report,
  REPORT_PAID_BY_YOU: report,
  REPORT_OTHER_PAID_FOR_YOU: report,
  REPORT_SEND_MONEY: report,
  REPORT_MONEY_RECEIVED: report,

  SELECT_MEMBERS_SPLIT_BILL: bill,
  SELECT_RECIPIENT_SEND_MONEY: (data, ownId) => ({
    ...bill(data, ownId),
    members: data.transactionMembers?.filter(({ userId }) => String(userId) !== ownId),
  }),

  // The server has the transactions, jars and profiles, and tells of their changes in records of its own.
  ADD_MULTIPLE_TRANSACTION: ({ transactionGroups }) => ({ list: transactionGroups }),
  EDIT_TRANSACTION: nothing,
  EDIT_TRANSACTION_CATEGORY: nothing,
  EDIT_TRANSACTION_TAGS: nothing,
  DELETE_TRANSACTION: nothing,
  ADD_TAGS: nothing,
  CHANGE_CATEGORY: nothing,
  CHANGE_JAR_BUDGET_MANAGEMENT_FAMILY_PROFILE: nothing,
  CHANGE_INCOME_AUTO_SPLIT_FAMILY_PROFILE: nothing,
  CHANGE_LOW_BUDGET_WARNING_FAMILY_PROFILE: nothing,
  LOW_BUDGET_WARNING: nothing,
  ADD_ACCOUNT_PROFILE_PARTNER: nothing,
  APP_VERSION_UPGRADE_NOTIFICATION: nothing,
  NEW_FEATURE_TUTORIAL_NOTIFICATION: nothing,
}

/** Nothing when the server writes such messages itself. */
export function keptOf({ type, payload }: ChatMessage, ownId = ''): KeptData | undefined {
  if (!type) return {}
  if (!isKept(type)) return undefined
  const keep = keptData[type] as Keep<object>
  return keep(payload ?? {}, ownId)
}
