import { queryClient } from '@/core/server/queryClient'
import { selectedProfileId } from '@/core/store/selectedProfileId'
import type { PinnedPage } from '@/core/types/pinnedPage'
import { PinPageQueryKeys } from './PinPageQueryKeys'

/**
 * Lets what shows pins ask for them again: home as soon as it is seen, another profile as soon as it is
 * chosen. After a new language the titles of all of them are others.
 */
export function refreshPins() {
  const [quickPins] = PinPageQueryKeys.getDashboardQuickPins('')
  const [pinPages] = PinPageQueryKeys.pinPagesByProfileId('')
  queryClient.invalidateQueries({ queryKey: [quickPins], refetchType: 'none' })
  return queryClient.invalidateQueries({ queryKey: [pinPages] })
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
