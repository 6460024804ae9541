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

/** Changes the jars of the selected profile; what the server knows of them has hooks of its own. */
export function useJarAPI() {
  const queryClient = useQueryClient()
  const currency = useAppSelector(getDefaultCurrency)?.code ?? ''

  /** Answers what is in the jars now, if that can be told. */
  const updateBudgetJars = useMutation({
    mutationFn: (update: JarsUpdate) =>
      underLoadingOverlay(async () => {
        const accountProfileId = selectedProfileId()
        const ownJars = { queryKey: JarQueryKey.getBudgetJarsByAccountProfileId(accountProfileId) }
        try {
          await changeJars(accountProfileId, currency, update)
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
