/*
 * Turns the filters of a transaction list into the filter part of a server request. Both ends of
 * the period become timestamps, members shrink to their ids, and the tag and category lists pass
 * unchanged. Without a profile, `accountProfileId` is undefined. The view's search words and sort
 * options are not part of the result.
 */
import type { AccountProfile } from '@/core/types/accountProfile'
import { toPeriodTimestamp } from '@/core/utils/date'
import type { TransactionFilterSortInput } from './serverTransaction'
import type { TransactionView } from './transactionView'

const getUserIds = (members: TransactionView['paidBy']) => members.map(({ userId }) => userId)

/** Converts the filters of a screen to the server's format. */
export const toServerFilter = (
  view: TransactionView,
  profile: AccountProfile | undefined,
): TransactionFilterSortInput['filter'] => ({
  accountProfileId: profile?._id,
  from: toPeriodTimestamp(view.dateRange.startDate),
  to: toPeriodTimestamp(view.dateRange.endDate),
  tags: view.tags,
  income: view.incomeTypes,
  expense: view.expenseTypes,
  // Only sent when it is switched on.
  showNoLongerInvolved: view.showNoLongerInvolved || undefined,
  showDeletedTransaction: view.showDeletedTransactions,
  paidBy: getUserIds(view.paidBy),
  paidFor: getUserIds(view.paidFor),
  sentTo: getUserIds(view.sentTo),
  receivedFrom: getUserIds(view.receivedFrom),
})
