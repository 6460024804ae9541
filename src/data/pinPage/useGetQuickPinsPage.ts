import { useQuery } from '@tanstack/react-query'
import { castToRecord } from '@/core/server/castToRecord'
import { client } from '@/core/server/client'
import type { ResultOf } from '@/core/server/graphql'
import { useAppSelector } from '@/core/store/hooks'
import { getSelectedAccountProfileId } from '@/core/store/selectors/accountProfile'
import type { PinTile } from '@/core/types/pinnedPage'
import { reportFailure } from '@/data/shared/reportFailure'
import { useCommonFunction } from '@/data/shared/useCommonFunction'
import { DASHBOARD_EDIT_QUICK_PINS } from './documents'
import { PinPageQueryKeys } from './PinPageQueryKeys'
import { queuePinChange } from './queuePinChange'
import { isPinVisible } from './serverPin'

type ServerPins = ResultOf<typeof DASHBOARD_EDIT_QUICK_PINS>['homePagePinPages']

/** Converts the server's pins to tiles. Skips null, which the server's lists can contain. */
const toPinTiles = (pins?: NonNullable<ServerPins>['quickPins']) =>
  castToRecord<PinTile[]>((pins ?? []).filter((pin) => pin !== null))

/**
 * Loads the selected profile's pins for the editor, grouped by section. Reloads them each time the editor opens, but
 * never while the user edits them.
 */
export function useGetQuickPinsPage() {
  const accountProfileId = String(useAppSelector(getSelectedAccountProfileId))
  const { showToastError } = useCommonFunction()
  return useQuery({
    queryKey: PinPageQueryKeys.getEditQuickPins(accountProfileId),
    queryFn: async () => {
      const { homePagePinPages } = await queuePinChange(() =>
        client.request(DASHBOARD_EDIT_QUICK_PINS, { accountProfileId }),
      )
      return {
        quickPins: toPinTiles(homePagePinPages?.quickPins),
        defaultPins: toPinTiles(homePagePinPages?.defaultPins).filter(isPinVisible),
        additionalPins: toPinTiles(homePagePinPages?.additionalPins),
      }
    },
    gcTime: 0,
    staleTime: Number.POSITIVE_INFINITY,
    // If the editor opens again at once, the pins of the last time are still cached.
    refetchOnMount: 'always',
    retry: 1,
    meta: {
      onError: (error) => reportFailure('usePinPageAPI.useGetQuickPinsPage', error, showToastError),
    },
  })
}
