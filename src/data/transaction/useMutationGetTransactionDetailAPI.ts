import { useMutation } from '@tanstack/react-query'
import { client } from '@/core/server/client'
import { toRecord } from '@/core/server/toRecord'
import { reportFailure } from '@/data/shared/reportFailure'
import { useCommonFunction } from '@/data/shared/useCommonFunction'
import { GET_TRANSACTION_DETAIL } from './documents'
import type { TransactionDetail } from './serverTransaction'

/** Reads a transaction of the server once, for who needs it in the middle of an action. */
export function useMutationGetTransactionDetailAPI() {
  const { showToastError } = useCommonFunction()
  return useMutation({
    mutationFn: async (id: string) => {
      const { transactionDetail } = await client.request(GET_TRANSACTION_DETAIL, { id })
      return { transactionDetail: toRecord<TransactionDetail | null>(transactionDetail) }
    },
    retry: 1,
    onError: (error) =>
      reportFailure('useTransactionsAPI.useMutationGetTransactionDetailAPI', error, showToastError),
  })
}
