import { useAppSelector } from '@/core/store/hooks'
import { getSelectedAccountProfileId } from '@/core/store/selectors/accountProfile'
import type { JarShare, TransactionType } from '@/core/types/transaction'
import { useMutationGetJarBudgetingAPI } from '@/data/jar/useMutationGetJarBudgetingAPI'

/**
 * Returns a function that requests how the server splits an income between the jars (budgets). Returns no shares for
 * other transactions.
 */
export function useRequestIncomeSplit() {
  const accountProfileId = String(useAppSelector(getSelectedAccountProfileId))
  const { mutateAsync } = useMutationGetJarBudgetingAPI()

  return async (incomeAmount: number, transactionType: TransactionType): Promise<JarShare[]> => {
    if (transactionType !== 'INCOME') return []
    const { incomeJarBudgeting } = await mutateAsync({ accountProfileId, incomeAmount })
    return incomeJarBudgeting.map(({ type, addAmount }) => ({ type, amount: addAmount }))
  }
}
