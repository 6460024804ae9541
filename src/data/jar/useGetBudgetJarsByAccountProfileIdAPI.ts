import { useQuery } from '@tanstack/react-query'
import { castToRecord } from '@/core/server/castToRecord'
import { client } from '@/core/server/client'
import { useRole } from '@/core/session/useRole'
import { useAppSelector } from '@/core/store/hooks'
import {
  getDefaultCurrency,
  getSelectedAccountProfile,
} from '@/core/store/selectors/accountProfile'
import type { BudgetJar } from '@/core/types/jar'
import { reportFailure } from '@/data/shared/reportFailure'
import { BUDGET_JARS_BY_ACCOUNT_PROFILE_ID } from './documents'
import { JarQueryKey } from './JarQueryKey'

/** Loads the six budget jars of the selected profile. Profiles on the device have no jars. */
export function useGetBudgetJarsByAccountProfileIdAPI() {
  const { isPaidRole } = useRole()
  const accountProfileId = useAppSelector(getSelectedAccountProfile)?._id
  const currencyCode = useAppSelector(getDefaultCurrency)?.code
  return useQuery({
    // The server converts the amounts to the main currency, so load them again when a member changes it.
    queryKey: [
      ...JarQueryKey.getBudgetJarsByAccountProfileId(String(accountProfileId)),
      currencyCode,
    ],
    queryFn: async () => {
      const answer = await client.request(BUDGET_JARS_BY_ACCOUNT_PROFILE_ID, {
        accountProfileId: String(accountProfileId),
      })
      return castToRecord<BudgetJar[]>(answer.budgetJarsByAcctProfile ?? [])
    },
    enabled: isPaidRole && Boolean(accountProfileId),
    gcTime: 0,
    retry: 1,
    meta: {
      onError: (error) => reportFailure('useGetBudgetJarsByAccountProfileIdAPI', error),
    },
  })
}
