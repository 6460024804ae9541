import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { getChangedTransaction } from '@/core/store/selectors/dashboard'
import { onChangeTransaction } from '@/core/store/slices/dashboard'
import { refreshDashboard } from './refreshDashboard'
import { useFailedDashboardQueries } from './useFailedDashboardQueries'
import { useServerChangeListener } from './useServerChangeListener'

/**
 * Reloads the home screen when transactions have changed, even if they changed before the screen was opened. After a
 * failed request, loads only the missing data.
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
