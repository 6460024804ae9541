import { queryClient } from '@/core/server/queryClient'
import { selectedProfileId } from '@/core/store/selectedProfileId'
import { AccountProfileQueryKeys } from './AccountProfileQueryKeys'

/** Asks who is in the selected profile now: the live connection may be late to tell who has left. */
export function refreshMembers() {
  const queryKey = AccountProfileQueryKeys.getAccountProfileShared(selectedProfileId())
  queryClient.invalidateQueries({ queryKey })
}
