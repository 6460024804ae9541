import { queryClient } from '@/core/server/queryClient'
import type { PinnedPage } from '@/core/types/pinnedPage'
import { PinPageQueryKeys } from './PinPageQueryKeys'

const [QUICK_PINS] = PinPageQueryKeys.getDashboardQuickPins('')
const [PIN_PAGES] = PinPageQueryKeys.pinPagesByProfileId('')

/**
 * Marks the cached pins of all profiles as outdated. Visible lists reload immediately, and the home screen reloads its
 * pins when it is shown again. Call this after a change of the language, too, because the server translates the titles.
 */
export function refreshPins() {
  queryClient.invalidateQueries({ queryKey: [QUICK_PINS], refetchType: 'none' })
  // Restart running requests, because their answers may not contain the change yet.
  queryClient.refetchQueries({ queryKey: [QUICK_PINS], fetchStatus: 'fetching' })
  return queryClient.invalidateQueries({ queryKey: [PIN_PAGES] })
}

/** Removes a deleted pin from the cached lists of all profiles. */
export function removeCachedPin(deletedPinId: string) {
  for (const list of [QUICK_PINS, PIN_PAGES]) {
    queryClient.setQueriesData<PinnedPage[]>({ queryKey: [list] }, (pins) =>
      pins?.filter(({ _id }) => _id !== deletedPinId),
    )
  }
}
