import { useQuery } from '@tanstack/react-query'
import { useAppDispatch } from '@/core/store/hooks'
import { removeEditedTransactionId } from '@/core/store/slices/transaction'
import { reportFailure } from '@/data/shared/reportFailure'
import { useCommonFunction } from '@/data/shared/useCommonFunction'
import { requestTransaction } from './requestTransaction'
import { TransactionQueryKeys } from './TransactionQueryKeys'

interface TransactionOnServer {
  id: string
  isGroup: boolean
}

/**
 * Loads a transaction and its edit history from the server, when `refetch` is called. The result is cached only while a
 * screen shows it.
 */
export function useGetTransactionDetailAPI({ id, isGroup }: TransactionOnServer) {
  const dispatch = useAppDispatch()
  const { showToastError } = useCommonFunction()
  return useQuery({
    queryKey: TransactionQueryKeys.transactionDetail(id),
    queryFn: async () => {
      const transaction = await requestTransaction({ id, isGroup })
      dispatch(removeEditedTransactionId())
      return transaction
    },
    enabled: false,
    gcTime: 0,
    retry: 1,
    meta: {
      onError(error) {
        // Reset the id, or the next change of this transaction would not be noticed.
        dispatch(removeEditedTransactionId())
        reportFailure('useTransactionsAPI.useGetTransactionDetailAPI', error, showToastError)
      },
    },
  })
}
