import { queryClient } from '@/core/server/queryClient'
import { DashboardQueryKeys } from './DashboardQueryKeys'

const ANY_TIME = { from: 0, to: 0 }

/** Discards the home screen's cached data for all profiles, and reloads the data that is visible. */
export function refreshDashboard() {
  for (const createKey of Object.values(DashboardQueryKeys)) {
    const [name] = createKey('', ANY_TIME)
    queryClient.resetQueries({ queryKey: [name] })
  }
}
