import { findPeriod } from '@/chat/understand/periodNames'
import { type Period, TIME_LIST } from '@/core/constants/dateRanges'
import { GROUP_REPORT_CHAT_TYPE } from '@/core/constants/groupReports'
import type { MessageType } from '@/core/constants/messageTypes'
import type { Conversation } from '@/core/types/chat'
import type { ChatPeriod } from '@/core/types/chatPayloads'
import type { ReplyType } from './ChatAnalyzer'

/**
 * Some requests need a period. This table contains the type of the message that asks for it, by the intent of the
 * request. The reply after the user's answer has the same type.
 */
export const PERIOD_QUESTIONS = {
  LIST: 'LIST_TRANSACTION_SELECT_PERIOD',
  UPDATE: 'LIST_TRANSACTION_SELECT_PERIOD',
  DELETE: 'LIST_TRANSACTION_SELECT_PERIOD',
  LIST_EXPENSE: 'LIST_EXPENSE_SELECT_PERIOD',
  LIST_INCOME: 'LIST_INCOME_SELECT_PERIOD',
  LIST_SEND_MONEY: 'LIST_SEND_MONEY_SELECT_PERIOD',
  REPORT_TRANSACTIONS: 'REPORT_TRANSACTION_SELECT_PERIOD',
} as const

/** The group report that is shown after each question for a period. */
const GROUP_PERIOD_REPORTS = {
  REPORT_EXPENSE_SELECT_PERIOD: 'REPORT_EXPENSE',
  REPORT_PAID_BY_YOU_SELECT_PERIOD: 'REPORT_PAID_BY_YOU',
  REPORT_OTHER_PAID_FOR_YOU_SELECT_PERIOD: 'REPORT_OTHER_PAID_FOR_YOU',
  REPORT_SEND_MONEY_SELECT_PERIOD: 'REPORT_SEND_MONEY',
  REPORT_MONEY_RECEIVED_SELECT_PERIOD: 'REPORT_MONEY_RECEIVED',
} as const

type GroupReportKey = (typeof GROUP_REPORT_CHAT_TYPE)[number]['key']

/**
 * The type of the reply after the user has selected a group report. Debts and receivables are shown immediately. For
 * the other reports, the assistant first asks for a period.
 */
const GROUP_REPORT_REPLIES = {
  'total-debt': 'REPORT_DEBT',
  'total-receivable': 'REPORT_RECEIVABLE',
  'total-expense': 'REPORT_EXPENSE_SELECT_PERIOD',
  'total-paid-by-you': 'REPORT_PAID_BY_YOU_SELECT_PERIOD',
  'total-paid-other-for-you': 'REPORT_OTHER_PAID_FOR_YOU_SELECT_PERIOD',
  'total-money-sent': 'REPORT_SEND_MONEY_SELECT_PERIOD',
  'total-money-received': 'REPORT_MONEY_RECEIVED_SELECT_PERIOD',
} as const satisfies Record<GroupReportKey, ReplyType>

const NO_PERIOD = { label: '', key: '', from: '', to: '' } satisfies ChatPeriod

const REPLIES_TO_PERIOD: Partial<Record<MessageType, ReplyType>> = {
  ...PERIOD_QUESTIONS,
  ...GROUP_PERIOD_REPORTS,
}

/** Whether the assistant has asked for a period and waits for the answer. */
export const isAskingForPeriod = (conversation: Conversation | null) =>
  conversation !== null && REPLIES_TO_PERIOD[conversation.name] !== undefined

/**
 * Returns the type of the reply to a message that names a period. If the assistant did not ask for one, the reply is
 * a report.
 */
const getReplyToPeriod = (conversation: Conversation | null): ReplyType =>
  (conversation && REPLIES_TO_PERIOD[conversation.name]) ?? 'REPORT_TRANSACTION_SELECT_PERIOD'

const toPeriod = ({ label, key, startDate, endDate }: Readonly<Period>): ChatPeriod => ({
  label,
  key,
  from: startDate,
  to: endDate,
})

/**
 * Returns the period that a message names, and the type of the reply. If the user selected a period or a group report
 * on a card, `text` is its label. If a request already names its period, as in "report this month", the assistant
 * does not ask for it.
 */
export function getPeriodByMessageType(
  type: ReplyType,
  text: string,
  conversation: Conversation | null,
): [ChatPeriod, ReplyType] {
  const report = GROUP_REPORT_CHAT_TYPE.find(({ label }) => label === text)
  if (report) {
    const period = { ...NO_PERIOD, label: report.label, key: 'all-the-time' }
    return [period, GROUP_REPORT_REPLIES[report.key]]
  }
  const preset = type === 'MISC' && TIME_LIST.find(({ label }) => label === text)
  if (preset) return [toPeriod(preset), getReplyToPeriod(conversation)]
  // Always ask for the period of an edit. In "the lunch was yesterday", "yesterday" may be the new date of the lunch.
  const question = type !== 'UPDATE' && PERIOD_QUESTIONS[type as keyof typeof PERIOD_QUESTIONS]
  const namedPeriod = question && findPeriod(text)
  return namedPeriod ? [toPeriod(namedPeriod), question] : [NO_PERIOD, type]
}
