import { navigate } from '@/core/navigation/navigationRef'
import { HOME_STACK } from '@/core/navigation/routes'
import { useTranslate } from '@/core/translation/useTranslate'
import { dayjs } from '@/core/utils/dayjs'
import { getTransactionsReport } from '@/data/report/getTransactionsReport'
import { createCategoryFilter } from '@/data/transaction/transactionFilter'
import type { CardProps } from '@/feature/Chat/card/CardProps'
import { convertChatPeriod } from '@/feature/Chat/card/convertChatPeriod'
import { formatPeriod } from '@/feature/Chat/card/formatPeriod'
import { useOpenScreenFromChat } from '@/feature/Chat/card/useOpenScreenFromChat'

export type ReportTransactionType = 'EXPENSE' | 'INCOME'

/** Shorter periods have no chart, because it would have too few bars. */
const MIN_CHART_DAYS = 4

/** Returns the content and the actions of a report card. */
export function useReportCard({ message }: CardProps<'report'>) {
  const translation = useTranslate()
  const { t, i18n } = translation
  const openFromChat = useOpenScreenFromChat()

  const { period, transactionReport } = message.payload ?? {}
  const { from, to, timeFilter } = transactionReport?.transactionReport ?? {}
  const dateRange = convertChatPeriod(period ?? timeFilter)
  const isDay = dateRange.key === 'today' || dateRange.key === 'yesterday'
  const report = getTransactionsReport(transactionReport)
  const { expense, income } = report?.barChartData ?? {}
  // "All time" starts with the first transaction and ends with the last one. Without transactions,
  // it has no dates.
  const hasDates = dateRange.key !== 'all-the-time' || expense?.typeRange || income?.typeRange
  const dates = hasDates ? { startDate: from, endDate: to } : {}

  const createRouteParams = (type: ReportTransactionType) => ({
    chatScreenParams: { filters: createCategoryFilter(type, { dateRange, tags: [] }) },
    isChat: true,
  })

  return {
    heading: `${t('messagesReply.thisIsReport')} ${t(dateRange.label).toLocaleLowerCase(i18n.language)}`,
    caption: formatPeriod({ label: dateRange.label, ...dates }, translation),
    report,
    /** Hides the charts if true, despite its name. */
    isVisibleBarChart: isDay || dayjs(to).diff(from, 'day') < MIN_CHART_DAYS,

    onShowReportDetail: (type: ReportTransactionType) =>
      openFromChat(() => navigate(HOME_STACK.REPORT, createRouteParams(type)), 250),

    goToTransactionHistory: (type: ReportTransactionType) =>
      openFromChat(() => navigate(HOME_STACK.TRANSACTION_HISTORY, createRouteParams(type)), 200),
  }
}
