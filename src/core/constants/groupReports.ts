/*
 * Lists the totals that a group report can show, and ties each to its report type, its translated
 * label and a key.
 */
import type { TranslationKey } from '@/core/translation/keys'
import type { GroupReportType } from '@/core/types/report'

/**
 * Only checks the list below: with `as const satisfies`, the entries keep their literal types,
 * while an unknown type or label is a compile error.
 */
interface GroupReport {
  type: GroupReportType
  label: TranslationKey
  key: string
}

/** The totals of a group report, in the order in which the chat offers them. */
export const GROUP_REPORT_CHAT_TYPE = [
  { type: 'TOTAL_DEBT', label: 'reportType.debt', key: 'total-debt' },
  { type: 'TOTAL_RECEIVABLE', label: 'reportType.receivable', key: 'total-receivable' },
  { type: 'TOTAL_EXPENSE', label: 'reportType.expense', key: 'total-expense' },
  { type: 'TOTAL_PAID_BY_YOU', label: 'reportType.paidByYou', key: 'total-paid-by-you' },
  {
    type: 'TOTAL_OTHER_PAID_FOR_YOU',
    label: 'reportType.paidOther',
    key: 'total-paid-other-for-you',
  },
  { type: 'TOTAL_MONEY_SENT', label: 'reportType.moneySent', key: 'total-money-sent' },
  { type: 'TOTAL_MONEY_RECEIVED', label: 'reportType.moneyReceived', key: 'total-money-received' },
] as const satisfies readonly GroupReport[]
