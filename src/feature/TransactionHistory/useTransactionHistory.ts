import { useNavigation } from '@react-navigation/native'
import { useDeferredValue, useEffect, useEffectEvent, useState } from 'react'
import { DeviceScale } from '@/core/constants'
import { useRouteParams } from '@/core/navigation/useRouteParams'
import { useRole } from '@/core/session/useRole'
import { useAppSelector } from '@/core/store/hooks'
import { getSelectedAccountProfile } from '@/core/store/selectors/accountProfile'
import { usePresentPeriod } from '@/feature/shared/ToolBar/usePresentPeriod'
import { useToolBar } from '@/feature/shared/ToolBar/useToolBar'
import { useWayBackToChat } from '@/feature/shared/ToolBar/useWayBackToChat'
import { goOnInDetail } from './goOnInDetail'
import { useHistoryOnDevice } from './useHistoryOnDevice'
import { useHistoryOnServer } from './useHistoryOnServer'

/** All that the history tab shows and does. */
export function useTransactionHistory() {
  const navigation = useNavigation()
  const route = useRouteParams<'TRANSACTION_HISTORY'>()
  const toolBar = useToolBar(route)
  useWayBackToChat(route.isChat)
  const { isPaidRole } = useRole()
  const profile = useAppSelector(getSelectedAccountProfile)
  const isGroup = profile?.profileType === 'GROUP'

  // What somebody types is seen before thousands of records are searched for it.
  const searchWords = useDeferredValue(toolBar.searchWords)
  const view = { ...toolBar, searchWords, dateRange: usePresentPeriod(toolBar.dateRange) }
  const onDevice = useHistoryOnDevice(view)
  const onServer = useHistoryOnServer(view)
  const history = isPaidRole ? onServer : onDevice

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
    goOnInDetail()
  }

  return {
    toolBar,
    history,
    /** What the list was searched for. */
    searchWords,
    isGroup,
    /** Several people record in the profile. */
    isShowHistoryEdit: profile?.profileType === 'FAMILY',
    groupReportType,
    /** The totals are those of the whole ledger or of what a report has counted. */
    hasTotals: isAllShown && (!isGroupFiltering || Boolean(groupReportType)),
    /** Beside a tablet's list. */
    selectedTransactionId,
    selectTransaction,
  }
}

export type TransactionHistoryState = ReturnType<typeof useTransactionHistory>
