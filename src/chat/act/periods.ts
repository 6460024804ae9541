import { findPeriod } from '@/chat/understand/periodNames'
import { type Period, TIME_LIST } from '@/core/constants/dateRanges'
import { GROUP_REPORT_CHAT_TYPE } from '@/core/constants/groupReports'
import type { MessageType } from '@/core/constants/messageTypes'
import type { Conversation } from '@/core/types/chat'
import type { ChatPeriod } from '@/core/types/chatPayloads'
import type { ReplyType } from './ChatAnalyzer'

/** The question for a period that each wish leads to. The period then leads to what the wish was for. */
export const PERIOD_QUESTIONS = {
  LIST: 'LIST_TRANSACTION_SELECT_PERIOD',
  UPDATE: 'LIST_TRANSACTION_SELECT_PERIOD',
  DELETE: 'LIST_TRANSACTION_SELECT_PERIOD',
  LIST_EXPENSE: 'LIST_EXPENSE_SELECT_PERIOD',
  LIST_INCOME: 'LIST_INCOME_SELECT_PERIOD',
  LIST_SEND_MONEY: 'LIST_SEND_MONEY_SELECT_PERIOD',
  REPORT_TRANSACTIONS: 'REPORT_TRANSACTION_SELECT_PERIOD',
} as const

/** The reports of a group that ask for a period, by their question. */
const GROUP_PERIOD_REPORTS = {
  REPORT_EXPENSE_SELECT_PERIOD: 'REPORT_EXPENSE',
  REPORT_PAID_BY_YOU_SELECT_PERIOD: 'REPORT_PAID_BY_YOU',
  REPORT_OTHER_PAID_FOR_YOU_SELECT_PERIOD: 'REPORT_OTHER_PAID_FOR_YOU',
  REPORT_SEND_MONEY_SELECT_PERIOD: 'REPORT_SEND_MONEY',
  REPORT_MONEY_RECEIVED_SELECT_PERIOD: 'REPORT_MONEY_RECEIVED',
} as const

type GroupReportKey = (typeof GROUP_REPORT_CHAT_TYPE)[number]['key']

/** What follows when one of a group's reports is chosen: what is owed now, and the others for a period. */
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

export const asksForPeriod = (conversation: Conversation | null) =>
  conversation !== null && REPLIES_TO_PERIOD[conversation.name] !== undefined

/** What a period is named for; without a question it is the report. */
const replyToPeriod = (conversation: Conversation | null): ReplyType =>
  (conversation && REPLIES_TO_PERIOD[conversation.name]) ?? 'REPORT_TRANSACTION_SELECT_PERIOD'

const toPeriod = ({ label, key, startDate, endDate }: Readonly<Period>): ChatPeriod => ({
  label,
  key,
  from: startDate,
  to: endDate,
})

/**
 * The cards send the name of a period, or of a group's report, as the text of a message. A wish that names
 * a period needs no question: "report this month".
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
  if (preset) return [toPeriod(preset), replyToPeriod(conversation)]
  // "The lunch was yesterday" may name the day to which something is moved.
  const question = type !== 'UPDATE' && PERIOD_QUESTIONS[type as keyof typeof PERIOD_QUESTIONS]
  const named = question && findPeriod(text)
  return named ? [toPeriod(named), question] : [NO_PERIOD, type]
}
