import { useQuery } from '@tanstack/react-query'
import { client } from '@/core/server/client'
import { useAppSelector } from '@/core/store/hooks'
import { getSelectedAccountProfile } from '@/core/store/selectors/accountProfile'
import { LoggerService } from '@/core/utils/logger'
import { DASHBOARD_QUICK_PINS } from './documents'
import { PinPageQueryKeys } from './PinPageQueryKeys'
import { toVisiblePinnedPages } from './serverPin'

/** In milliseconds. If the user returns to the home screen within this time, it shows the cached pins immediately. */
const CACHE_TIME = 5 * 60_000

/**
 * Loads the quick pins for the home screen, if the selected profile is on the server. Reloads them after each change.
 */
export function useGetQuickPinsDashboard() {
  const profile = useAppSelector(getSelectedAccountProfile)
  const accountProfileId = profile?._id ?? ''
  return useQuery({
    queryKey: PinPageQueryKeys.getDashboardQuickPins(accountProfileId),
    queryFn: async () => {
      const { homePagePinPages } = await client.request(DASHBOARD_QUICK_PINS, { accountProfileId })
      return toVisiblePinnedPages(homePagePinPages?.quickPins)
    },
    enabled: profile !== undefined && profile.profileType !== 'PERSONAL',
    gcTime: CACHE_TIME,
    staleTime: Number.POSITIVE_INFINITY,
    // Another member may have changed the pins since the last visit.
    refetchOnMount: 'always',
    retry: 1,
    meta: {
      // The home screen shows that the pins are missing, so no toast is needed.
      onError: (error) =>
        LoggerService({ funcName: 'usePinPageAPI.useGetQuickPinsDashboard', text: error }),
    },
  })
}
