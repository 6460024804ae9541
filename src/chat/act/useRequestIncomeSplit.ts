import { useAppSelector } from '@/core/store/hooks'
import { getSelectedAccountProfileId } from '@/core/store/selectors/accountProfile'
import type { JarShare, TransactionType } from '@/core/types/transaction'
import { useMutationGetJarBudgetingAPI } from '@/data/jar/useMutationGetJarBudgetingAPI'

/**
 * Returns a function that asks the server how to divide an income between the jars (budgets). For other transactions,
 * it returns an empty list.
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
