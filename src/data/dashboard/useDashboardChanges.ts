import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { getChangedTransaction } from '@/core/store/selectors/dashboard'
import { onChangeTransaction } from '@/core/store/slices/dashboard'
import { refreshDashboard } from './refreshDashboard'
import { useMissingFigures } from './useMissingFigures'
import { useServerChanges } from './useServerChanges'

/**
 * Asks for home's figures anew after each change, also one from when home was not there, and for those that
 * are missing once the server is back.
 */
export function useDashboardChanges() {
  const dispatch = useAppDispatch()
  const isOld = useAppSelector(getChangedTransaction)
  useServerChanges(
    () => {
      refreshDashboard()
      dispatch(onChangeTransaction(false))
    },
    { isOld, ...useMissingFigures() },
  )
}
