import type { Period } from '@/core/constants/dateRanges'
import type { FilterMember } from './transaction'

/** The filter of a transaction list or report, as the filter sheet edits it. An empty list has no effect. */
export interface FilterOptions {
  dateRange: Period
  /** Category codes. */
  incomeTypes: string[]
  expenseTypes: string[]
  /** Tag names. */
  tags: string[]
  paidBy: FilterMember[]
  paidFor: FilterMember[]
  sentTo: FilterMember[]
  receivedFrom: FilterMember[]
  /** Shows only deleted transactions. */
  showDeletedTransactions: boolean
  /** Shows only transactions in which the user is no longer involved. */
  showNoLongerInvolved: boolean
}
