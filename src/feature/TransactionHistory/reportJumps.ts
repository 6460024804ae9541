import { EXPENSE_CATEGORIES, INCOME_CATEGORIES } from '@/core/constants/categories'
import { navigate } from '@/core/navigation/navigationRef'
import { BOTTOM_TAB } from '@/core/navigation/routes'
import type { GroupReportType } from '@/core/types/report'
import type { TransactionView } from '@/data/transaction/transactionView'

const keysOf = (categories: readonly { key: string }[]) => categories.map(({ key }) => key)

/** Shows the report of the same period and tags, for expenses or incomes alone. */
export function onShowReportDetail(
  kind: 'EXPENSE' | 'INCOME',
  { dateRange, tags }: Pick<TransactionView, 'dateRange' | 'tags'>,
) {
  const { key, startDate: from, endDate: to } = dateRange
  navigate(BOTTOM_TAB.REPORT, {
    params: {
      filters: [
        { type: 'date-range', codes: [key], from, to },
        { type: 'income', codes: kind === 'INCOME' ? keysOf(INCOME_CATEGORIES) : [] },
        { type: 'expense', codes: kind === 'EXPENSE' ? keysOf(EXPENSE_CATEGORIES) : [] },
        { type: 'tags', codes: tags },
      ],
    },
  })
}

/** Shows the group's report with the box of the given total open. */
export const goToGroupReport = (type: GroupReportType) =>
  navigate(BOTTOM_TAB.REPORT, { params: { filters: [], groupTotalTransactionHistory: type } })
