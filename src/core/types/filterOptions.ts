import type { Period } from '@/core/constants/dateRanges'
import type { FilterMember } from './transaction'

/** Which transactions a list or a report is narrowed down to, as the filter sheet shows it. */
export interface FilterOptions {
  dateRange: Period
  /** Codes of categories. None chosen is no condition, here and in the other lists. */
  incomeTypes: string[]
  expenseTypes: string[]
  /** Names. */
  tags: string[]
  paidBy: FilterMember[]
  paidFor: FilterMember[]
  sentTo: FilterMember[]
  receivedFrom: FilterMember[]
  /** Only the deleted ones, in place of all others; so with the next. */
  showDeletedTransactions: boolean
  showNoLongerInvolved: boolean
}
