import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { getChangedTransaction } from '@/core/store/selectors/dashboard'
import { onChangeTransaction } from '@/core/store/slices/dashboard'
import { refreshDashboard } from './refreshDashboard'
import { useMissingFigures } from './useMissingFigures'
import { useServerChanges } from './useServerChanges'

/**
 * Reloads the data of the home screen after every change, including changes made before the screen was opened. When
 * the server can be reached again, loads only what is missing.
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
