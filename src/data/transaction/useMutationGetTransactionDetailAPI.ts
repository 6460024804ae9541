import { useMutation } from '@tanstack/react-query'
import { reportFailure } from '@/data/shared/reportFailure'
import { useCommonFunction } from '@/data/shared/useCommonFunction'
import { requestTransaction } from './requestTransaction'

/** Loads a transaction from the server once, for actions that need its current values. */
export function useMutationGetTransactionDetailAPI() {
  const { showToastError } = useCommonFunction()
  return useMutation({
    mutationFn: async (id: string) => ({ transactionDetail: await requestTransaction({ id }) }),
    retry: 1,
    onError: (error) =>
      reportFailure('useTransactionsAPI.useMutationGetTransactionDetailAPI', error, showToastError),
  })
}
