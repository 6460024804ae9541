import { useMutation, useQueryClient } from '@tanstack/react-query'
import { getSelectedProfileId } from '@/core/store/getSelectedProfileId'
import { useAppSelector } from '@/core/store/hooks'
import { getDefaultCurrency } from '@/core/store/selectors/accountProfile'
import type { BudgetJar } from '@/core/types/jar'
import { DashboardQueryKeys } from '@/data/dashboard/DashboardQueryKeys'
import { reportFailure } from '@/data/shared/reportFailure'
import { runWithLoadingOverlay } from '@/data/shared/runWithLoadingOverlay'
import { JarQueryKey } from './JarQueryKey'
import { type JarsUpdate, updateServerJars } from './updateServerJars'

/** Returns the mutation that saves changes to the selected profile's budget jars. */
export function useJarAPI() {
  const queryClient = useQueryClient()
  const currency = useAppSelector(getDefaultCurrency)?.code ?? ''

  /** Resolves to the saved jars, or to undefined if they could not be loaded again. */
  const updateBudgetJars = useMutation({
    mutationFn: (update: JarsUpdate) =>
      runWithLoadingOverlay(async () => {
        const accountProfileId = getSelectedProfileId()
        const jarsQuery = {
          queryKey: JarQueryKey.getBudgetJarsByAccountProfileId(accountProfileId),
        }
        try {
          await updateServerJars(accountProfileId, currency, update)
          // The home screen shows the total of all jars.
          const queryKey = DashboardQueryKeys.getTotalBudget(accountProfileId)
          queryClient.invalidateQueries({ queryKey })
        } finally {
          await queryClient.invalidateQueries(jarsQuery)
        }
        const loaded = queryClient.getQueryCache().find<BudgetJar[]>({ ...jarsQuery, exact: false })
        return loaded?.state.isInvalidated ? undefined : loaded?.state.data
      }),
    onError: (error) => reportFailure('updateBudgetJars', error),
  })

  return { updateBudgetJars }
}
