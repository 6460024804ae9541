import { queryClient } from '@/core/server/queryClient'
import type { PinnedPage } from '@/core/types/pinnedPage'
import { PinPageQueryKeys } from './PinPageQueryKeys'

const [QUICK_PINS] = PinPageQueryKeys.getDashboardQuickPins('')
const [PIN_PAGES] = PinPageQueryKeys.pinPagesByProfileId('')

/**
 * Marks the pins of all profiles as outdated. Lists that are shown reload immediately, the quick pins when the home
 * screen is shown again. Also needed after a change of the language, because the server translates the titles.
 */
export function refreshPins() {
  queryClient.invalidateQueries({ queryKey: [QUICK_PINS], refetchType: 'none' })
  // A running request may return the pins from before the change.
  queryClient.refetchQueries({ queryKey: [QUICK_PINS], fetchStatus: 'fetching' })
  return queryClient.invalidateQueries({ queryKey: [PIN_PAGES] })
}

/** Removes a deleted pin from all cached lists. The user may have selected another profile in the meantime. */
export function removeCachedPin(id: string) {
  for (const list of [QUICK_PINS, PIN_PAGES]) {
    queryClient.setQueriesData<PinnedPage[]>({ queryKey: [list] }, (pins) =>
      pins?.filter(({ _id }) => _id !== id),
    )
  }
}
