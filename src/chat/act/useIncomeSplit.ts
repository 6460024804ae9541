import { useAppSelector } from '@/core/store/hooks'
import { getSelectedAccountProfileId } from '@/core/store/selectors/accountProfile'
import type { JarShare, TransactionType } from '@/core/types/transaction'
import { useMutationGetJarBudgetingAPI } from '@/data/jar/useMutationGetJarBudgetingAPI'

/** What an amount puts into each jar of a server's profile. Only an income does; a failure rejects. */
export function useIncomeSplit() {
  const accountProfileId = String(useAppSelector(getSelectedAccountProfileId))
  const { mutateAsync } = useMutationGetJarBudgetingAPI()

  return async (incomeAmount: number, transactionType: TransactionType): Promise<JarShare[]> => {
    if (transactionType !== 'INCOME') return []
    const { incomeJarBudgeting } = await mutateAsync({ accountProfileId, incomeAmount })
    return incomeJarBudgeting.map(({ type, addAmount }) => ({ type, amount: addAmount }))
  }
}
