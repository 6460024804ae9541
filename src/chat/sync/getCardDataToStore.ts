import type { CardMessageType } from '@/core/constants/cardKinds'
import { ACTION_SKIP } from '@/core/constants/messageTypes'
import type { ChatMessage, PayloadOf } from '@/core/types/chat'
import type { ChatMember, ChatPayloads } from '@/core/types/chatPayloads'

/** The data of a card that the server stores with the card's message. */
interface StoredData {
  /** Stored as JSON in the second text. */
  details?: unknown
  members?: readonly ChatMember[]
  amount?: number | string
  period?: ChatPayloads['report']['period']
  list?: ChatPayloads['multipleTransactions']['transactionGroups']
  report?: NonNullable<ChatPayloads['report']['transactionReport']>['transactionReport']
}

/** `data` is partial, because a card that was saved on the device may be incomplete. */
type SelectData<Data> = (data: Partial<Data>, ownId: string) => StoredData

/** Types of messages that the app sends to the server. The server writes all other messages itself. */
type SentType = Exclude<CardMessageType, (typeof ACTION_SKIP)[number]>

const isSentType = (type: CardMessageType): type is SentType =>
  !ACTION_SKIP.some((skipped) => skipped === type)

/** For messages that can be restored from their type and text alone. */
const selectNothing = () => ({})

const selectReportPeriod: SelectData<ChatPayloads['selectPeriod']> = (data) => ({
  details: data.reportPeriod,
})

const selectReport: SelectData<ChatPayloads['report']> = ({ period, transactionReport }) => ({
  period,
  report: transactionReport?.transactionReport,
})

const selectPayment: SelectData<ChatPayloads['splitBill']> = (data) => ({
  details: data.transactionParams,
  amount: data.transactionParams?.amount,
  members: data.transactionMembers,
})

/**
 * Selects the data that the server stores for each message type. `convertRecordToCard` restores the card from this
 * data.
 */
const SELECTORS: { [Type in SentType]: SelectData<PayloadOf<Type>> } = {
  MISC: selectNothing,
  HELP: selectNothing,
  INVITE_MEMBER: selectNothing,
  USER_PROFILE_DEACTIVATED: selectNothing,

  TUTORIAL_ADD_INCOME: selectNothing,
  TUTORIAL_ADD_EXPENSE: selectNothing,
  TUTORIAL_SEND_MONEY: selectNothing,

  PERIOD: selectNothing,
  LIST_TRANSACTION_SELECT_PERIOD: ({ intent }) => (intent ? { details: { intent } } : {}),
  LIST_EXPENSE_SELECT_PERIOD: selectNothing,
  LIST_INCOME_SELECT_PERIOD: selectNothing,
  LIST_SEND_MONEY_SELECT_PERIOD: selectNothing,
  REPORT_TRANSACTION_SELECT_TYPE: selectNothing,
  REPORT_TRANSACTION_SELECT_PERIOD: selectNothing,
  REPORT_INCOME_SELECT_PERIOD: selectNothing,
  REPORT_EXPENSE_SELECT_PERIOD: selectReportPeriod,
  REPORT_PAID_BY_YOU_SELECT_PERIOD: selectReportPeriod,
  REPORT_OTHER_PAID_FOR_YOU_SELECT_PERIOD: selectReportPeriod,
  REPORT_SEND_MONEY_SELECT_PERIOD: selectReportPeriod,
  REPORT_MONEY_RECEIVED_SELECT_PERIOD: selectReportPeriod,

  REPORT_TRANSACTIONS: selectReport,
  REPORT_DEBT: selectReport,
  REPORT_RECEIVABLE: selectReport,
  REPORT_EXPENSE: selectReport,
  REPORT_PAID_BY_YOU: selectReport,
  REPORT_OTHER_PAID_FOR_YOU: selectReport,
  REPORT_SEND_MONEY: selectReport,
  REPORT_MONEY_RECEIVED: selectReport,

  SELECT_MEMBERS_SPLIT_BILL: selectPayment,
  SELECT_RECIPIENT_SEND_MONEY: (data, ownId) => ({
    ...selectPayment(data, ownId),
    members: data.transactionMembers?.filter(({ userId }) => String(userId) !== ownId),
  }),

  // The server writes its own records about changes to transactions, jars and profiles.
  ADD_MULTIPLE_TRANSACTION: ({ transactionGroups }) => ({ list: transactionGroups }),
  EDIT_TRANSACTION: selectNothing,
  EDIT_TRANSACTION_CATEGORY: selectNothing,
  EDIT_TRANSACTION_TAGS: selectNothing,
  DELETE_TRANSACTION: selectNothing,
  ADD_TAGS: selectNothing,
  CHANGE_CATEGORY: selectNothing,
  CHANGE_JAR_BUDGET_MANAGEMENT_FAMILY_PROFILE: selectNothing,
  CHANGE_INCOME_AUTO_SPLIT_FAMILY_PROFILE: selectNothing,
  CHANGE_LOW_BUDGET_WARNING_FAMILY_PROFILE: selectNothing,
  LOW_BUDGET_WARNING: selectNothing,
  ADD_ACCOUNT_PROFILE_PARTNER: selectNothing,
  APP_VERSION_UPGRADE_NOTIFICATION: selectNothing,
  NEW_FEATURE_TUTORIAL_NOTIFICATION: selectNothing,
}

/**
 * Returns the card data to store with a message. Returns undefined if the server writes messages of this type itself.
 */
export function getCardDataToStore(
  { type, payload }: ChatMessage,
  ownId = '',
): StoredData | undefined {
  if (!type) return {}
  if (!isSentType(type)) return undefined
  const selectData = SELECTORS[type] as SelectData<object>
  return selectData(payload ?? {}, ownId)
}
