import { useQuery } from '@tanstack/react-query'
import { client } from '@/core/server/client'
import { useAppSelector } from '@/core/store/hooks'
import { getSelectedAccountProfile } from '@/core/store/selectors/accountProfile'
import { LoggerService } from '@/core/utils/logger'
import { DASHBOARD_QUICK_PINS } from './documents'
import { PinPageQueryKeys } from './PinPageQueryKeys'
import { toPinnedPages } from './serverPin'

/** Whoever comes back to home sees its pins at once. */
const KEPT_TIME = 5 * 60_000

/**
 * The quick pins of the selected profile, while that is one of the server's. They are stale only once a
 * pin has changed; home asks for them again when it is seen.
 */
export function useGetQuickPinsDashboard() {
  const profile = useAppSelector(getSelectedAccountProfile)
  const accountProfileId = profile?._id ?? ''
  return useQuery({
    queryKey: PinPageQueryKeys.getDashboardQuickPins(accountProfileId),
    queryFn: async () => {
      const { homePagePinPages } = await client.request(DASHBOARD_QUICK_PINS, { accountProfileId })
      return toPinnedPages(homePagePinPages?.quickPins)
    },
    enabled: profile !== undefined && profile.profileType !== 'PERSONAL',
    gcTime: KEPT_TIME,
    staleTime: Number.POSITIVE_INFINITY,
    // Somebody else may have changed them since the last visit.
    refetchOnMount: 'always',
    retry: 1,
    meta: {
      // Home says in their place that they are missing.
      onError: (error) =>
        LoggerService({ funcName: 'usePinPageAPI.useGetQuickPinsDashboard', text: error }),
    },
  })
}
