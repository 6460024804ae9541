/*
 * Loads the selected profile's pins into the query cache, where `refreshPins` and
 * `removeCachedPin` find them by the first part of their key. The request is made only for a
 * profile that exists and is not personal.
 */
import { useQuery } from '@tanstack/react-query'
import { client } from '@/core/server/client'
import { useAppSelector } from '@/core/store/hooks'
import { getSelectedAccountProfile } from '@/core/store/selectors/accountProfile'
import { reportFailure } from '@/data/shared/reportFailure'
import { useCommonFunction } from '@/data/shared/useCommonFunction'
import { GET_PIN_PAGES } from './documents'
import { PinPageQueryKeys } from './PinPageQueryKeys'
import { toVisiblePinnedPages } from './serverPin'

const CACHE_TIME = 3600

/** Loads the pins of the selected profile if it is on the server. */
export function useGetPinPagesAPI() {
  const profile = useAppSelector(getSelectedAccountProfile)
  // The empty id only stands in while no profile is selected, and the query is disabled then.
  const accountProfileId = profile?._id ?? ''
  const { showToastError } = useCommonFunction()
  return useQuery({
    queryKey: PinPageQueryKeys.pinPagesByProfileId(accountProfileId),
    queryFn: async () => {
      const { getPinpages } = await client.request(GET_PIN_PAGES, { accountProfileId })
      // Caches the converted list without hidden pins, so `removeCachedPin` can filter it by id.
      return toVisiblePinnedPages(getPinpages)
    },
    enabled: profile !== undefined && profile.profileType !== 'PERSONAL',
    gcTime: CACHE_TIME,
    retry: 1,
    meta: {
      // TanStack Query does not call handlers in `meta` itself; they run only if other code reads
      // them from there.
      onError: (error) => reportFailure('usePinPageAPI.useGetPinPagesAPI', error, showToastError),
    },
  })
}
