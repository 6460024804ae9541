import { useQuery } from '@tanstack/react-query'
import { useAppDispatch } from '@/core/store/hooks'
import { removeEditedTransactionId } from '@/core/store/slices/transaction'
import { reportFailure } from '@/data/shared/reportFailure'
import { useCommonFunction } from '@/data/shared/useCommonFunction'
import { requestTransaction } from './requestTransaction'
import { TransactionQueryKeys } from './TransactionQueryKeys'

interface TransactionOnServer {
  id: string
  /** The selected profile is a group's. */
  isGroup: boolean
}

/**
 * A transaction of the server with its history. It asks only when its owner calls `refetch`, and the
 * answer is forgotten with the last screen that shows it.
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
        // Or the next change of the same transaction would go unnoticed.
        dispatch(removeEditedTransactionId())
        reportFailure('useTransactionsAPI.useGetTransactionDetailAPI', error, showToastError)
      },
    },
  })
}
