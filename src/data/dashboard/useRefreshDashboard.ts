import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { getChangedTransaction } from '@/core/store/selectors/dashboard'
import { onChangeTransaction } from '@/core/store/slices/dashboard'
import { refreshDashboard } from './refreshDashboard'
import { useFailedDashboardQueries } from './useFailedDashboardQueries'
import { useServerChangeListener } from './useServerChangeListener'

/**
 * Reloads the data of the home screen after every change, including changes made before the screen was opened. When
 * the server can be reached again, loads only what is missing.
 */
export function useRefreshDashboard() {
  const dispatch = useAppDispatch()
  const isOld = useAppSelector(getChangedTransaction)
  useServerChangeListener(
    () => {
      refreshDashboard()
      dispatch(onChangeTransaction(false))
    },
    { isOld, ...useFailedDashboardQueries() },
  )
}
