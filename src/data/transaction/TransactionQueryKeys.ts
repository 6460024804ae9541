export const TransactionQueryKeys = {
  transactionDetail: (id: string) => ['transactionDetail', id] as const,
  /** Each combination of filters, sort order and search text has its own list. */
  transactions: (filterSortParams: object) => [JSON.stringify(filterSortParams)] as const,
}
