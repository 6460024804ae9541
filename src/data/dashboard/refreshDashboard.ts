import { queryClient } from '@/core/server/queryClient'
import { DashboardQueryKeys } from './DashboardQueryKeys'

const ANY_TIME = { from: 0, to: 0 }

/**
 * Forgets what the server has told home, and asks for what is shown of it. Another profile may have
 * been chosen since the change: its own figures are forgotten with all others.
 */
export function refreshDashboard() {
  for (const keyOf of Object.values(DashboardQueryKeys)) {
    const [name] = keyOf('', ANY_TIME)
    queryClient.resetQueries({ queryKey: [name] })
  }
}
