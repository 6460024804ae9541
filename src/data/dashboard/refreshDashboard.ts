import { queryClient } from '@/core/server/queryClient'
import { DashboardQueryKeys } from './DashboardQueryKeys'

const ANY_TIME = { from: 0, to: 0 }

/**
 * Discards the cached data of the home screen and reloads what is shown. This includes the data of all profiles,
 * because another one may have been selected since the change.
 */
export function refreshDashboard() {
  for (const createKey of Object.values(DashboardQueryKeys)) {
    const [name] = createKey('', ANY_TIME)
    queryClient.resetQueries({ queryKey: [name] })
  }
}
