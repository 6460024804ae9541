import { useQuery, useQueryClient } from '@tanstack/react-query'
import { client } from '@/core/server/client'
import type { VariablesOf } from '@/core/server/graphql'
import { reportFailure } from '@/data/shared/reportFailure'
import { useRetryWhenReachable } from '@/data/shared/useRetryWhenReachable'
import { JAR_BUDGETING } from './documents'
import { JarQueryKey } from './JarQueryKey'
import { toJarProposals } from './toJarProposals'

interface Income {
  accountProfileId: string
  incomeAmount: number
  currencyCode: string
  /** The id of the income that the user edits. Empty for a new income. */
  transactionId: string
}

/** Loads the server's proposal for dividing an income between the budget jars, when `refetch` is called. */
export function useGetJarBudgetingAPI({ currencyCode, ...income }: Income) {
  const queryClient = useQueryClient()
  const variables: VariablesOf<typeof JAR_BUDGETING> = { ...income, currency: currencyCode }
  const queryKey = JarQueryKey.getJarBudgetingByIncomeAmountQueryKey(variables)
  const { data, status, error, isFetching, refetch } = useQuery({
    queryKey,
    queryFn: async () => toJarProposals(await client.request(JAR_BUDGETING, variables)),
    enabled: false,
    gcTime: 0,
    retry: 1,
    meta: { onError: (error) => reportFailure('useJarAPI.useGetJarBudgetingAPI', error) },
  })

  useRetryWhenReachable({ error, isFetching }, refetch)

  return { data, status, refetch, remove: () => queryClient.resetQueries({ queryKey }) }
}
