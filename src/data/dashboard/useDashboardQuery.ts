import { useQuery } from '@tanstack/react-query'
import { useAppSelector } from '@/core/store/hooks'
import {
  getDefaultCurrency,
  getSelectedAccountProfile,
} from '@/core/store/selectors/accountProfile'
import { getChangedTransaction } from '@/core/store/selectors/dashboard'
import { store } from '@/core/store/store'
import type { ProfileType } from '@/core/types/accountProfile'
import { LoggerService } from '@/core/utils/logger'

/** In milliseconds. When the home screen opens, it reloads data that is older than this. */
const STALE_TIME = 3600
/**
 * In milliseconds. If the user returns to the home screen within this time, it shows the cached data while it loads new
 * data.
 */
const CACHE_TIME = 5 * 60_000

/** The types of profiles that divide their budget between jars. */
export const BUDGET_PROFILE_TYPES: readonly ProfileType[] = ['PERSONAL_PREMIUM', 'FAMILY']
export const GROUP_PROFILE_TYPES: readonly ProfileType[] = ['GROUP']

interface Ledger {
  _id: string
  /** The profile's main currency. The server converts all amounts to it. */
  currencyCode: string
}

interface LedgerQuery<Answer> {
  /** The types of profiles that have this data. For other profiles, no request is sent. */
  profileTypes: readonly ProfileType[]
  queryKey: (profileId: string) => readonly (string | number)[]
  request: (ledger: Ledger) => Promise<Answer>
}

/** Loads data about the selected profile for the home screen. */
export function useDashboardQuery<Answer>({
  profileTypes,
  queryKey,
  request,
}: LedgerQuery<Answer>) {
  const profile = useAppSelector(getSelectedAccountProfile)
  const currencyCode = useAppSelector(getDefaultCurrency)?.code ?? ''
  const _id = String(profile?._id)
  const [name, ...rest] = queryKey(_id)
  return useQuery({
    queryKey: [name, ...rest, currencyCode],
    queryFn: () => request({ _id, currencyCode }),
    enabled: profile !== undefined && profileTypes.includes(profile.profileType),
    staleTime: STALE_TIME,
    gcTime: CACHE_TIME,
    retry: 1,
    // Skip this if transactions have changed, because `refreshDashboard` reloads everything then.
    refetchOnWindowFocus: () => !getChangedTransaction(store.getState()),
    meta: {
      // The home screen shows that the data is missing, so no toast is needed.
      onError: (error) => LoggerService({ funcName: `useDashboardAPI.${name}`, text: error }),
    },
  })
}
