/**
 * Builds cache keys. Filters with the same values in another property order get different keys.
 */
export const TransactionQueryKeys = {
  transactionDetail: (id: string) => ['transactionDetail', id] as const,
  transactions: (filterSortParams: object) => [JSON.stringify(filterSortParams)] as const,
}
