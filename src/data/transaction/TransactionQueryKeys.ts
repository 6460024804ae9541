export const TransactionQueryKeys = {
  transactionDetail: (id: string) => ['transactionDetail', id] as const,
  /** Every filter, order and search has its own list. */
  transactions: (filterSortParams: object) => [JSON.stringify(filterSortParams)] as const,
}
