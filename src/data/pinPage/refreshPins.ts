import { queryClient } from '@/core/server/queryClient'
import { selectedProfileId } from '@/core/store/selectedProfileId'
import type { PinnedPage } from '@/core/types/pinnedPage'
import { PinPageQueryKeys } from './PinPageQueryKeys'

/** Lets what shows the selected profile's pins ask for them again: home as soon as it is seen. */
export function refreshPins() {
  const profileId = selectedProfileId()
  queryClient.invalidateQueries({
    queryKey: PinPageQueryKeys.getDashboardQuickPins(profileId),
    refetchType: 'none',
  })
  return queryClient.invalidateQueries({
    queryKey: PinPageQueryKeys.pinPagesByProfileId(profileId),
  })
}

/** Takes a pin that is gone out of what the server has answered before. */
export function forgetPin(id: string) {
  const profileId = selectedProfileId()
  const { pinPagesByProfileId, getDashboardQuickPins } = PinPageQueryKeys
  for (const queryKey of [pinPagesByProfileId(profileId), getDashboardQuickPins(profileId)]) {
    queryClient.setQueryData<PinnedPage[]>(queryKey, (pins) =>
      pins?.filter(({ _id }) => _id !== id),
    )
  }
}
