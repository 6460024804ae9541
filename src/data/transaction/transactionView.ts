import { type Period, TIME_OBJECT } from '@/core/constants/dateRanges'
import { GROUP_BY, ORDER_BY, SORT_BY } from '@/core/constants/sortCodes'
import type { FilterOptions } from '@/core/types/filterOptions'
import type { TransactionSort } from '@/core/types/transaction'
import { deepEqual } from '@/core/utils/deepEqual'

/** Defines which transactions a screen shows, and in which order. */
export interface TransactionView extends FilterOptions {
  searchWords: string
  sortOptions: TransactionSort
}

/** Newest first, with a section for each day. */
export const DEFAULT_SORT: TransactionSort = {
  sortBy: SORT_BY.date,
  orderBy: ORDER_BY.newToOld,
  groupBy: GROUP_BY.date,
}

/** Selects all transactions that are not deleted. */
export const DEFAULT_FILTERS: FilterOptions = {
  dateRange: TIME_OBJECT['all-the-time'],
  incomeTypes: [],
  expenseTypes: [],
  tags: [],
  paidBy: [],
  paidFor: [],
  sentTo: [],
  receivedFrom: [],
  showDeletedTransactions: false,
  showNoLongerInvolved: false,
}

export const DEFAULT_VIEW: TransactionView = {
  ...DEFAULT_FILTERS,
  searchWords: '',
  sortOptions: DEFAULT_SORT,
}

export const isSortChanged = ({ sortOptions }: TransactionView) =>
  !deepEqual(sortOptions, DEFAULT_SORT)

/**
 * Whether the user has changed the filters, the search text or the sort order. A screen's default period does not count
 * as a change.
 */
export const isViewChanged = (view: TransactionView, { key }: Period) =>
  !deepEqual({ ...view, dateRange: view.dateRange.key }, { ...DEFAULT_VIEW, dateRange: key })
