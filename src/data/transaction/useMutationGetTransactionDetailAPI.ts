import { useMutation } from '@tanstack/react-query'
import { reportFailure } from '@/data/shared/reportFailure'
import { useCommonFunction } from '@/data/shared/useCommonFunction'
import { requestTransaction } from './requestTransaction'

/** Reads a transaction of the server once, for who needs it in the middle of an action. */
export function useMutationGetTransactionDetailAPI() {
  const { showToastError } = useCommonFunction()
  return useMutation({
    mutationFn: async (id: string) => ({ transactionDetail: await requestTransaction({ id }) }),
    retry: 1,
    onError: (error) =>
      reportFailure('useTransactionsAPI.useMutationGetTransactionDetailAPI', error, showToastError),
  })
}
