import { useMutation } from '@tanstack/react-query'
import { client } from '@/core/server/client'
import { reportFailure } from '@/data/shared/reportFailure'
import { JAR_BUDGETING } from './documents'
import { toJarProposals } from './toJarProposals'

interface Income {
  accountProfileId: string
  incomeAmount: number
}

/**
 * Loads the server's proposal for dividing an income between the budget jars. The income must be in the main currency.
 */
export const useMutationGetJarBudgetingAPI = () =>
  useMutation({
    mutationFn: async (income: Income) => ({
      incomeJarBudgeting: toJarProposals(await client.request(JAR_BUDGETING, income)),
    }),
    retry: 1,
    onError: (error) => reportFailure('useJarAPI.useMutationGetJarBudgetingAPI', error),
  })
