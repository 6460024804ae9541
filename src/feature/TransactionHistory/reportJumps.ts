import { navigate } from '@/core/navigation/navigationRef'
import { BOTTOM_TAB } from '@/core/navigation/routes'
import type { GroupReportType } from '@/core/types/report'
import { writeKindJump } from '@/data/transaction/transactionFilter'
import type { TransactionView } from '@/data/transaction/transactionView'

/** Shows the report of the same period and tags, for expenses or incomes alone. */
export const onShowReportDetail = (
  kind: 'EXPENSE' | 'INCOME',
  view: Pick<TransactionView, 'dateRange' | 'tags'>,
) => navigate(BOTTOM_TAB.REPORT, { params: { filters: writeKindJump(kind, view) } })

/** Shows the group's report with the box of the given total open. */
export const goToGroupReport = (type: GroupReportType) =>
  navigate(BOTTOM_TAB.REPORT, { params: { filters: [], groupTotalTransactionHistory: type } })
