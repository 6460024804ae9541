import type { InfiniteData } from '@tanstack/react-query'
import type { TransactionPage } from '@/data/transaction/serverTransaction'

export type TransactionPages = InfiniteData<TransactionPage>

/** Removes a transaction from the loaded pages. If its section is then empty, removes that too. */
export const removeTransactionFromPages = (
  loaded: TransactionPages | undefined,
  id: string,
): TransactionPages | undefined =>
  loaded && {
    ...loaded,
    pages: loaded.pages.map((page) => ({
      ...page,
      transactionGroups: page.transactionGroups
        .map((section) => ({
          ...section,
          transactions: section.transactions.filter(({ _id }) => _id !== id),
        }))
        .filter(({ transactions }) => transactions.length > 0),
    })),
  }
