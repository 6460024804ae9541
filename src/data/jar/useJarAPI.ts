import { useMutation, useQueryClient } from '@tanstack/react-query'
import { client } from '@/core/server/client'
import { useAppSelector } from '@/core/store/hooks'
import { selectedProfileId } from '@/core/store/selectedProfileId'
import { getDefaultCurrency } from '@/core/store/selectors/accountProfile'
import type { BudgetJar } from '@/core/types/jar'
import { DashboardQueryKeys } from '@/data/dashboard/DashboardQueryKeys'
import { reportFailure } from '@/data/shared/reportFailure'
import { underLoadingOverlay } from '@/data/shared/underLoadingOverlay'
import { UPDATE_BUDGET_JARS } from './documents'
import { JarQueryKey } from './JarQueryKey'

export type BudgetJarInput = Omit<BudgetJar, 'accountProfileId' | 'currency'>

/** What else the screens get with a jar, the server would refuse. */
const toInput = ({
  _id,
  type,
  amount,
  incomeAutoSplitPercent,
  lowBudgetThreshold,
}: BudgetJarInput) => ({ _id, type, amount, incomeAutoSplitPercent, lowBudgetThreshold })

/** Changes the jars of the selected profile; what the server knows of them has hooks of its own. */
export function useJarAPI() {
  const queryClient = useQueryClient()
  const currency = useAppSelector(getDefaultCurrency)?.code ?? ''

  /** Takes all six jars, the unchanged ones as they were read. Answers what is in them now, if that can be told. */
  const updateBudgetJars = useMutation({
    mutationFn: ({ budgetJars }: { budgetJars: readonly BudgetJarInput[] }) =>
      underLoadingOverlay(async () => {
        const accountProfileId = selectedProfileId()
        const ownJars = { queryKey: JarQueryKey.getBudgetJarsByAccountProfileId(accountProfileId) }
        try {
          const { updateBudgetJars: outcome } = await client.request(UPDATE_BUDGET_JARS, {
            accountProfileId,
            currency,
            budgetJars: budgetJars.map(toInput),
          })
          if (!outcome?.isSuccess) throw new Error('The server has changed nothing')
          // Home, which lies below, shows what is in all jars together.
          const queryKey = DashboardQueryKeys.getTotalBudget(accountProfileId)
          queryClient.invalidateQueries({ queryKey })
        } finally {
          await queryClient.invalidateQueries(ownJars)
        }
        const loaded = queryClient.getQueryCache().find<BudgetJar[]>({ ...ownJars, exact: false })
        return loaded?.state.isInvalidated ? undefined : loaded?.state.data
      }),
    onError: (error) => reportFailure('updateBudgetJars', error),
  })

  return { updateBudgetJars }
}
