import type { InfiniteData } from '@tanstack/react-query'
import type { TransactionPage } from '@/data/transaction/serverTransaction'

export type TransactionPages = InfiniteData<TransactionPage>

/** Removes a transaction from the loaded pages. If its section is then empty, removes that too. */
export const removeTransactionFromPages = (
  transactionPages: TransactionPages | undefined,
  transactionId: string,
): TransactionPages | undefined =>
  transactionPages && {
    ...transactionPages,
    pages: transactionPages.pages.map((page) => ({
      ...page,
      transactionGroups: page.transactionGroups
        .map((section) => ({
          ...section,
          transactions: section.transactions.filter(({ _id }) => _id !== transactionId),
        }))
        .filter(({ transactions }) => transactions.length > 0),
    })),
  }
