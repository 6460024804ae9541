import { useNavigation } from '@react-navigation/native'
import { useDeferredValue, useEffect, useEffectEvent, useState } from 'react'
import { DeviceScale } from '@/core/constants'
import { useRouteParams } from '@/core/navigation/useRouteParams'
import { useRole } from '@/core/session/useRole'
import { useAppSelector } from '@/core/store/hooks'
import { getSelectedAccountProfile } from '@/core/store/selectors/accountProfile'
import { useCurrentPeriod } from '@/feature/shared/ToolBar/useCurrentPeriod'
import { useReturnToChat } from '@/feature/shared/ToolBar/useReturnToChat'
import { useToolBar } from '@/feature/shared/ToolBar/useToolBar'
import { focusTransactionDetail } from './focusTransactionDetail'
import { useLocalTransactionHistory } from './useLocalTransactionHistory'
import { useServerTransactionHistory } from './useServerTransactionHistory'

/** Provides the data and actions of the history screen. */
export function useTransactionHistory() {
  const navigation = useNavigation()
  const route = useRouteParams<'TRANSACTION_HISTORY'>()
  const toolBar = useToolBar(route)
  useReturnToChat(route.isChat)
  const { isPaidRole } = useRole()
  const profile = useAppSelector(getSelectedAccountProfile)
  const isGroup = profile?.profileType === 'GROUP'

  // Defers the search, so that typing stays responsive with thousands of transactions.
  const searchWords = useDeferredValue(toolBar.searchWords)
  const view = { ...toolBar, searchWords, dateRange: useCurrentPeriod(toolBar.dateRange) }
  const localHistory = useLocalTransactionHistory(view)
  const serverHistory = useServerTransactionHistory(view)
  const history = isPaidRole ? serverHistory : localHistory

  const refresh = useEffectEvent(() => {
    history.reload()
    navigation.setParams({ isRefresh: false })
  })
  useEffect(() => {
    if (route.isRefresh) refresh()
  }, [route.isRefresh])

  const groupReportType = route.params?.groupReportType || route.chatScreenParams?.groupReportType
  const isGroupFiltering = isGroup && toolBar.badgeFilter > 0
  const isAllShown = !toolBar.showDeletedTransactions && !toolBar.showNoLongerInvolved

  const [selectedTransactionId, setSelectedTransactionId] = useState(
    DeviceScale.isTablet() ? (route.id ?? '') : '',
  )
  const selectTransaction = (id: string) => {
    setSelectedTransactionId(id)
    focusTransactionDetail()
  }

  return {
    toolBar,
    history,
    /** The search text that produced the current list. */
    searchWords,
    isGroup,
    /** Whether to show who has last changed each transaction. */
    isShowHistoryEdit: profile?.profileType === 'FAMILY',
    groupReportType,
    /** Totals are shown only for the whole ledger, or if the history was opened from a report. */
    hasTotals: isAllShown && (!isGroupFiltering || Boolean(groupReportType)),
    /** The transaction shown beside a tablet's list. */
    selectedTransactionId,
    selectTransaction,
  }
}

export type TransactionHistoryState = ReturnType<typeof useTransactionHistory>
