import { useInfiniteQuery } from '@tanstack/react-query'
import { client } from '@/core/server/client'
import { useAppDispatch } from '@/core/store/hooks'
import { removeDeletedTransactionId } from '@/core/store/slices/transaction'
import { LoggerService } from '@/core/utils/logger'
import { GET_TRANSACTIONS } from './documents'
import { type TransactionFilterSortInput, toTransactionPage } from './serverTransaction'
import { TransactionQueryKeys } from './TransactionQueryKeys'

const PAGE_LENGTH = 20

interface TransactionList {
  filterSortParams: TransactionFilterSortInput
  isGroup: boolean
}

/** Loads a list of transactions from the server when `refetch` is called, one page at a time. */
export function useGetTransactionsAPI({ filterSortParams, isGroup }: TransactionList) {
  const dispatch = useAppDispatch()
  return useInfiniteQuery({
    queryKey: TransactionQueryKeys.transactions(filterSortParams),
    queryFn: async ({ pageParam }) => {
      const { filterTransactions } = await client.request(GET_TRANSACTIONS, {
        filterSortParams,
        pagination: { page: pageParam, limit: PAGE_LENGTH },
        isGroup,
      })
      dispatch(removeDeletedTransactionId())
      return toTransactionPage(filterTransactions)
    },
    initialPageParam: 1,
    getNextPageParam: ({ nextPage }) => nextPage,
    select: ({ pages }) => pages,
    enabled: false,
    gcTime: 0,
    retry: 1,
    meta: {
      onError(error) {
        // Reset the id, or the list would keep waiting for a reload that has failed.
        dispatch(removeDeletedTransactionId())
        LoggerService({ funcName: 'useTransactionsAPI.useGetTransactionsAPI', text: error })
      },
    },
  })
}
