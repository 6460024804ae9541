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

/** In milliseconds. When the home screen opens, older data is loaded again. */
const STALE_TIME = 3600
/**
 * In milliseconds. When the user returns within this time, the home screen shows the cached data until new data
 * arrives.
 */
const CACHE_TIME = 5 * 60_000

/** The types of profiles on the server that have jars. */
export const BUDGET_PROFILE_TYPES: readonly ProfileType[] = ['PERSONAL_PREMIUM', 'FAMILY']
export const GROUP_PROFILE_TYPES: readonly ProfileType[] = ['GROUP']

interface Ledger {
  _id: string
  /** The profile's main currency, in which the server answers. */
  currencyCode: string
}

interface LedgerQuery<Answer> {
  /** The types of profiles that have this data. Nothing is requested for others. */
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
    // After a change, `refreshDashboard` loads everything again anyway.
    refetchOnWindowFocus: () => !getChangedTransaction(store.getState()),
    meta: {
      // The home screen shows that the data is missing, so no toast is needed.
      onError: (error) => LoggerService({ funcName: `useDashboardAPI.${name}`, text: error }),
    },
  })
}
