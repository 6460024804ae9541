import { useMutation } from '@tanstack/react-query'
import { reportFailure } from '@/data/shared/reportFailure'
import { useCommonFunction } from '@/data/shared/useCommonFunction'
import { requestTransaction } from './requestTransaction'

/** Loads the current version of a transaction from the server, for example before the user edits it. */
export function useMutationGetTransactionDetailAPI() {
  const { showToastError } = useCommonFunction()
  return useMutation({
    mutationFn: async (id: string) => ({ transactionDetail: await requestTransaction({ id }) }),
    retry: 1,
    onError: (error) =>
      reportFailure('useTransactionsAPI.useMutationGetTransactionDetailAPI', error, showToastError),
  })
}
