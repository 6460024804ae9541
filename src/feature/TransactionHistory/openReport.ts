import { navigate } from '@/core/navigation/navigationRef'
import { BOTTOM_TAB } from '@/core/navigation/routes'
import type { GroupReportType } from '@/core/types/report'
import { createCategoryFilter } from '@/data/transaction/transactionFilter'
import type { TransactionView } from '@/data/transaction/transactionView'

/** Opens the report for the same period and tags, with only expenses or only income. */
export const onShowReportDetail = (
  kind: 'EXPENSE' | 'INCOME',
  view: Pick<TransactionView, 'dateRange' | 'tags'>,
) => navigate(BOTTOM_TAB.REPORT, { params: { filters: createCategoryFilter(kind, view) } })

/** Opens a group's report with the given total expanded. */
export const goToGroupReport = (type: GroupReportType) =>
  navigate(BOTTOM_TAB.REPORT, { params: { filters: [], groupTotalTransactionHistory: type } })
