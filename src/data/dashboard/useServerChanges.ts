import { useIsFocused } from '@react-navigation/native'
import { useEffectEvent, useLayoutEffect } from 'react'
import { useRole } from '@/core/session/useRole'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { getChangedTransaction } from '@/core/store/selectors/dashboard'
import { onChangeTransaction } from '@/core/store/slices/dashboard'
import { refreshDashboard } from './refreshDashboard'

/**
 * Once a transaction has changed on the server, home's figures are asked for anew, and the screen that
 * is seen reloads what it shows itself. A ledger on the device tells of its changes by itself.
 */
export function useServerChanges(onChange?: () => void) {
  const dispatch = useAppDispatch()
  const isSeen = useIsFocused()
  const { isPaidRole } = useRole()
  const isChanged = useAppSelector(getChangedTransaction)
  const tell = useEffectEvent(() => onChange?.())

  // Before what a screen shows asks by itself: it would ask twice.
  useLayoutEffect(() => {
    if (!isSeen || !isPaidRole || !isChanged) return
    refreshDashboard()
    tell()
    dispatch(onChangeTransaction(false))
  }, [isSeen, isPaidRole, isChanged, dispatch])
}
