import { queryClient } from '@/core/server/queryClient'
import type { PinnedPage } from '@/core/types/pinnedPage'
import { PinPageQueryKeys } from './PinPageQueryKeys'

const [QUICK_PINS] = PinPageQueryKeys.getDashboardQuickPins('')
const [PIN_PAGES] = PinPageQueryKeys.pinPagesByProfileId('')

/**
 * Lets what shows pins ask for them again: home as soon as it is seen, another profile as soon as it is
 * chosen. After a new language the titles of all of them are others.
 */
export function refreshPins() {
  queryClient.invalidateQueries({ queryKey: [QUICK_PINS], refetchType: 'none' })
  // What is on its way may be from before the change.
  queryClient.refetchQueries({ queryKey: [QUICK_PINS], fetchStatus: 'fetching' })
  return queryClient.invalidateQueries({ queryKey: [PIN_PAGES] })
}

/**
 * Takes a pin that is gone out of what the server has answered before, also when another profile has been
 * chosen meanwhile.
 */
export function forgetPin(id: string) {
  for (const list of [QUICK_PINS, PIN_PAGES]) {
    queryClient.setQueriesData<PinnedPage[]>({ queryKey: [list] }, (pins) =>
      pins?.filter(({ _id }) => _id !== id),
    )
  }
}
