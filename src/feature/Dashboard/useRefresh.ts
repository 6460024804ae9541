import { useIsFocused } from '@react-navigation/native'
import { useLayoutEffect } from 'react'
import { useRole } from '@/core/session/useRole'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { getChangedTransaction } from '@/core/store/selectors/dashboard'
import { onChangeTransaction } from '@/core/store/slices/dashboard'
import { refreshDashboard } from '@/data/dashboard/refreshDashboard'

/**
 * Asks the server anew once a transaction has changed, as soon as home is seen. A ledger on the device
 * tells of its changes by itself.
 */
export function useRefresh() {
  const dispatch = useAppDispatch()
  const isSeen = useIsFocused()
  const { isPaidRole } = useRole()
  const isChanged = useAppSelector(getChangedTransaction)

  // Before what home shows asks by itself: it would ask twice.
  useLayoutEffect(() => {
    if (!isSeen || !isPaidRole || !isChanged) return
    refreshDashboard()
    dispatch(onChangeTransaction(false))
  }, [isSeen, isPaidRole, isChanged, dispatch])
}
