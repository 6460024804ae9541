/*
 * Removes a transaction from loaded pages by copying them, so the given data stays unchanged.
 */
import type { InfiniteData } from '@tanstack/react-query'
import type { TransactionPage } from '@/data/transaction/serverTransaction'

/**
 * InfiniteData pairs each page with its page parameter. A page that loses its last section
 * therefore stays, with an empty list, and the pairs remain aligned.
 */
export type TransactionPages = InfiniteData<TransactionPage>

/** The loaded pages without one transaction, nor the day that had only that. */
export const withoutTransaction = (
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
