import { useMutation, useQueryClient } from '@tanstack/react-query'
import { useAppSelector } from '@/core/store/hooks'
import { selectedProfileId } from '@/core/store/selectedProfileId'
import { getDefaultCurrency } from '@/core/store/selectors/accountProfile'
import type { BudgetJar } from '@/core/types/jar'
import { DashboardQueryKeys } from '@/data/dashboard/DashboardQueryKeys'
import { reportFailure } from '@/data/shared/reportFailure'
import { underLoadingOverlay } from '@/data/shared/underLoadingOverlay'
import { changeJars, type JarsUpdate } from './changeJars'
import { JarQueryKey } from './JarQueryKey'

/** Returns the operation that changes the jars of the selected profile. Other hooks in this folder load them. */
export function useJarAPI() {
  const queryClient = useQueryClient()
  const currency = useAppSelector(getDefaultCurrency)?.code ?? ''

  /** Resolves to the jars as they are after the change, or to undefined if they could not be loaded. */
  const updateBudgetJars = useMutation({
    mutationFn: (update: JarsUpdate) =>
      underLoadingOverlay(async () => {
        const accountProfileId = selectedProfileId()
        const jarsQuery = {
          queryKey: JarQueryKey.getBudgetJarsByAccountProfileId(accountProfileId),
        }
        try {
          await changeJars(accountProfileId, currency, update)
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
