import { type Period, TIME_OBJECT } from '@/core/constants/dateRanges'
import { GROUP_BY, ORDER_BY, SORT_BY } from '@/core/constants/sortCodes'
import type { FilterOptions } from '@/core/types/filterOptions'
import type { TransactionSort } from '@/core/types/transaction'
import { deepEqual } from '@/core/utils/deepEqual'

/** Which transactions a screen shows and how it sorts them, as the screen holds it. */
export interface TransactionView extends FilterOptions {
  searchWords: string
  sortOptions: TransactionSort
}

/** By date, newest first, day by day. */
export const DEFAULT_SORT: TransactionSort = {
  sortBy: SORT_BY.date,
  orderBy: ORDER_BY.newToOld,
  groupBy: GROUP_BY.date,
}

/** Nothing is left out. */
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

/** Whether it shows anything else than a screen does that starts with the given period. */
export const isViewChanged = (view: TransactionView, { key }: Period) =>
  !deepEqual({ ...view, dateRange: view.dateRange.key }, { ...DEFAULT_VIEW, dateRange: key })
