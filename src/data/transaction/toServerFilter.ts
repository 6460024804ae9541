import type { AccountProfile } from '@/core/types/accountProfile'
import { boundToTimestamp } from '@/core/utils/date'
import type { TransactionFilterSortInput } from './serverTransaction'
import type { TransactionView } from './transactionView'

const idsOf = (members: TransactionView['paidBy']) => members.map(({ userId }) => userId)

/** Which of a profile's transactions a view asks the server for. */
export const toServerFilter = (
  view: TransactionView,
  profile: AccountProfile | undefined,
): TransactionFilterSortInput['filter'] => ({
  accountProfileId: profile?._id,
  from: boundToTimestamp(view.dateRange.startDate),
  to: boundToTimestamp(view.dateRange.endDate),
  tags: view.tags,
  income: view.incomeTypes,
  expense: view.expenseTypes,
  // Only the wish for them is sent.
  showNoLongerInvolved: view.showNoLongerInvolved || undefined,
  showDeletedTransaction: view.showDeletedTransactions,
  paidBy: idsOf(view.paidBy),
  paidFor: idsOf(view.paidFor),
  sentTo: idsOf(view.sentTo),
  receivedFrom: idsOf(view.receivedFrom),
})
