import { queryClient } from '@/core/server/queryClient'
import { selectedProfileId } from '@/core/store/selectedProfileId'
import { DashboardQueryKeys } from './DashboardQueryKeys'

const ANY_TIME = { from: 0, to: 0 }

/** Forgets what the server has told home about the selected profile, and asks for what is shown of it. */
export function refreshDashboard() {
  for (const keyOf of Object.values(DashboardQueryKeys)) {
    const [name, profileId] = keyOf(selectedProfileId(), ANY_TIME)
    queryClient.resetQueries({ queryKey: [name, profileId] })
  }
}
