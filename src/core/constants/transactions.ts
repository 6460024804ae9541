import type { TransactionFilterType } from '@/core/types/transaction'

/** @toCome */
export const TRANSACTION_TYPE = {
  INCOME: 'INCOME',
  EXPENSE: 'EXPENSE',
  SEND_MONEY: 'SEND_MONEY',
  GROUP_EXPENSE: 'GROUP_EXPENSE',
  /** For list queries that return both incomes and expenses. No transaction has this type. */
  BOTH: 'BOTH',
} as const

/**
 * The role of a member in a group transaction.
 * @toCome
 */
export const GROUP_TRANSACTION_TYPE = {
  SEND_BY: 'SEND_BY',
  RECIPIENT: 'RECIPIENT',
  SPLIT_FOR: 'SPLIT_FOR',
  PAID_BY: 'PAID_BY',
} as const

/** The filters in a `TransactionFilter`, in this order. */
export const FILTER_TRANSACTION = [
  { key: 'date-range' },
  { key: 'income' },
  { key: 'expense' },
  { key: 'tags' },
  { key: 'search-query' },
  { key: 'show-deleted-transactions' },
  { key: 'show-no-longer-involved' },
  { key: 'paid-by' },
  { key: 'paid-for' },
  { key: 'sent-to' },
  { key: 'received-from' },
] as const satisfies readonly { key: TransactionFilterType }[]
