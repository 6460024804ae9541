/*
 * Joins the route, the tool bar's filters and the loaded report into one object for the report
 * screen. The filters determine which report is loaded, and the chart data is calculated from
 * whichever report is currently displayed. The same filters are passed on when a figure is
 * pressed, so the transaction history opens with a matching selection.
 */
import { useState } from 'react'
import { EXPENSE_CATEGORIES, INCOME_CATEGORIES } from '@/core/constants/categories'
import { navigate } from '@/core/navigation/navigationRef'
import { BOTTOM_TAB } from '@/core/navigation/routes'
import { useRouteParams } from '@/core/navigation/useRouteParams'
import { useAppSelector } from '@/core/store/hooks'
import { getSelectedAccountProfile } from '@/core/store/selectors/accountProfile'
import { useTranslate } from '@/core/translation/useTranslate'
import type { GroupReportType } from '@/core/types/report'
import type { FilterMember, JumpFilter } from '@/core/types/transaction'
import { calculatePieChartReport } from '@/data/report/calculatePieChartReport'
import { calculateTransactionReport } from '@/data/report/calculateTransactionReport'
import { getGroupTotal } from '@/data/report/getGroupTotal'
import { getFilterCodes } from '@/data/transaction/transactionFilter'
import {
  createGroupTotalFilter,
  createMemberShareFilter,
} from '@/feature/shared/GroupReport/groupReportFilters'
import { useGroupMembers } from '@/feature/shared/GroupReport/useGroupMembers'
import { useCurrentPeriod } from '@/feature/shared/ToolBar/useCurrentPeriod'
import { useReturnToChat } from '@/feature/shared/ToolBar/useReturnToChat'
import { useToolBar } from '@/feature/shared/ToolBar/useToolBar'
import { useProfileReport } from './useProfileReport'

export type ReportType = 'EXPENSE' | 'INCOME'

/** Selects income if the screen was opened with a filter for income only. */
function getInitialType(filters: JumpFilter | undefined): ReportType {
  // Filters for both types, or for neither, select expenses. One income code without any expense
  // code selects income.
  const isIncome =
    getFilterCodes(filters, 'income').length > 0 && getFilterCodes(filters, 'expense').length === 0
  return isIncome ? 'INCOME' : 'EXPENSE'
}

const hasCategory = (categories: readonly { key: string }[], code: string) =>
  categories.some(({ key }) => key === code)

/** Provides the data and actions of the report screen. */
export function useReport() {
  const translation = useTranslate()
  const route = useRouteParams<'REPORT'>()
  const toolBar = useToolBar({ ...route, isReport: true })
  useReturnToChat(route.isChat)
  // The period from useCurrentPeriod replaces the tool bar's own range, so loading and the links
  // to the history use the same dates.
  const view = { ...toolBar, dateRange: useCurrentPeriod(toolBar.dateRange) }
  const isGroup = useAppSelector(getSelectedAccountProfile)?.profileType === 'GROUP'
  const { report, periodKey, ...loading } = useProfileReport(view, toolBar.pinPageId)
  const { you, others } = useGroupMembers()
  // The initializer runs on the first render only. Later route changes do not override the type
  // that the user has selected.
  const [activeType, setActiveType] = useState(() => getInitialType(route.params?.filters))

  // Without a report, the total is calculated from an empty object, so callers need no check of
  // their own.
  const getTotal = (type: GroupReportType) => getGroupTotal(report ?? {}, type, you.userId)

  // The bars use the period key stored with the displayed report, not the one in view. After a
  // switch from this-year to all-the-time, the old bars keep their this-year layout until the new
  // report arrives.
  return {
    toolBar,
    isGroup,
    /** Whether there is a report to show. It may still be the one for the previous filters. */
    hasReport: report !== undefined,
    ...loading,
    periodKey,
    barChartData: calculateTransactionReport(report, isGroup, periodKey, translation),
    pieChartData: calculatePieChartReport(report),
    activeType,
    setActiveType,
    getTotal,
    /** The total that the user pressed on another screen or in the chat to open this report. */
    requestedTotal:
      route.params?.groupTotalTransactionHistory || route.chatScreenParams?.groupTotalReportChat,

    // Narrows the type that the category belongs to and leaves the other as filtered. If the
    // expense filter is A and B and the user presses A, the expense codes become A alone while the
    // income codes stay the same. A code found in neither list leaves both unchanged.
    goToReportDetail(code: string) {
      const { key, startDate: from, endDate: to } = view.dateRange
      navigate(BOTTOM_TAB.TRANSACTION_HISTORY, {
        params: {
          filters: [
            { type: 'date-range', codes: [key], from, to },
            {
              type: 'income',
              codes: hasCategory(INCOME_CATEGORIES, code) ? [code] : view.incomeTypes,
            },
            {
              type: 'expense',
              codes: hasCategory(EXPENSE_CATEGORIES, code) ? [code] : view.expenseTypes,
            },
            { type: 'tags', codes: view.tags },
          ],
        },
      })
    },
    // The members come from the displayed total, so the history filter is built from the people
    // who are part of that figure.
    goToTransactionHistoryFromGroupTotalReport(type: GroupReportType) {
      const involved = getTotal(type).members.map(({ _id }) => _id)
      const filters = createGroupTotalFilter(type, view, { you, others, involved })
      navigate(BOTTOM_TAB.TRANSACTION_HISTORY, { params: { filters, groupReportType: type } })
    },
    // Filters by the given member's share. Unlike the group link above, it does not pass
    // groupReportType to the history screen.
    goToTransactionHistoryFromGroupMemberReport(type: GroupReportType, member: FilterMember) {
      const filters = createMemberShareFilter(type, view, member)
      navigate(BOTTOM_TAB.TRANSACTION_HISTORY, { params: { filters } })
    },
  }
}

/**
 * Derived from the hook, so the components that receive the report follow any change to the
 * returned object.
 */
export type ReportState = ReturnType<typeof useReport>
