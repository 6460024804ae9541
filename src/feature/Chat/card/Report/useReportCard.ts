import { navigate } from '@/core/navigation/navigationRef'
import { HOME_STACK } from '@/core/navigation/routes'
import { useTranslate } from '@/core/translation/useTranslate'
import { dayjs } from '@/core/utils/dayjs'
import { getTransactionsReport } from '@/data/report/getTransactionsReport'
import { writeKindJump } from '@/data/transaction/transactionFilter'
import type { CardProps } from '@/feature/Chat/card/CardProps'
import { readChatPeriod } from '@/feature/Chat/card/readChatPeriod'
import { useLeaveChat } from '@/feature/Chat/card/useLeaveChat'
import { writePeriod } from '@/feature/Chat/card/writePeriod'

export type ReportSide = 'EXPENSE' | 'INCOME'

/** Shorter periods have too few bars to show anything. */
const LEAST_DAYS = 4

/** What a report says of a period, and where it leads. */
export function useReportCard({ message }: CardProps<'report'>) {
  const translation = useTranslate()
  const { t, i18n } = translation
  const leaveChat = useLeaveChat()

  const { period, transactionReport } = message.payload ?? {}
  const { from, to, timeFilter } = transactionReport?.transactionReport ?? {}
  const dateRange = readChatPeriod(period ?? timeFilter)
  const isDay = dateRange.key === 'today' || dateRange.key === 'yesterday'
  const report = getTransactionsReport(transactionReport)
  const { expense, income } = report?.barChartData ?? {}
  // All time begins with the first record and ends with the last one. Without any it has no days.
  const hasDays = dateRange.key !== 'all-the-time' || expense?.typeRange || income?.typeRange
  const days = hasDays ? { startDate: from, endDate: to } : {}

  const jumpFrom = (type: ReportSide) => ({
    chatScreenParams: { filters: writeKindJump(type, { dateRange, tags: [] }) },
    isChat: true,
  })

  return {
    heading: `${t('messagesReply.thisIsReport')} ${t(dateRange.label).toLocaleLowerCase(i18n.language)}`,
    caption: writePeriod({ label: dateRange.label, ...days }, translation),
    report,
    /** The charts are hidden. */
    isVisibleBarChart: isDay || dayjs(to).diff(from, 'day') < LEAST_DAYS,

    onShowReportDetail: (type: ReportSide) =>
      leaveChat(() => navigate(HOME_STACK.REPORT, jumpFrom(type)), 250),

    goToTransactionHistory: (type: ReportSide) =>
      leaveChat(() => navigate(HOME_STACK.TRANSACTION_HISTORY, jumpFrom(type)), 200),
  }
}
