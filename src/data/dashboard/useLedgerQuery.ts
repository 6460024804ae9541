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

/** Milliseconds after which home asks again when it is opened. */
const FRESH_TIME = 3600
/** Until then whoever comes back to home sees the former figures at once, and new ones a moment later. */
const KEPT_TIME = 5 * 60_000

/** The profiles on the server that have jars, incomes and expenses of their own. */
export const WITH_BUDGET: readonly ProfileType[] = ['PERSONAL_PREMIUM', 'FAMILY']
export const GROUP: readonly ProfileType[] = ['GROUP']

interface Ledger {
  _id: string
  /** Of the profile's main currency, in which the answer is to be. */
  currencyCode: string
}

interface LedgerQuery<Answer> {
  /** Nothing is asked about a profile of another type. */
  profileTypes: readonly ProfileType[]
  queryKey: (profileId: string) => readonly (string | number)[]
  request: (ledger: Ledger) => Promise<Answer>
}

/** What home asks the server about the selected profile. */
export function useLedgerQuery<Answer>({ profileTypes, queryKey, request }: LedgerQuery<Answer>) {
  const profile = useAppSelector(getSelectedAccountProfile)
  const currencyCode = useAppSelector(getDefaultCurrency)?.code ?? ''
  const _id = String(profile?._id)
  const [name, ...rest] = queryKey(_id)
  return useQuery({
    queryKey: [name, ...rest, currencyCode],
    queryFn: () => request({ _id, currencyCode }),
    enabled: profile !== undefined && profileTypes.includes(profile.profileType),
    staleTime: FRESH_TIME,
    gcTime: KEPT_TIME,
    retry: 1,
    // After a change all of it is asked for anew in any case.
    refetchOnWindowFocus: () => !getChangedTransaction(store.getState()),
    meta: {
      // Home says in their place that the figures are missing.
      onError: (error) => LoggerService({ funcName: `useDashboardAPI.${name}`, text: error }),
    },
  })
}
