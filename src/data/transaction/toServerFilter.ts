import type { AccountProfile } from '@/core/types/accountProfile'
import { dateToTimestamp } from '@/core/utils/date'
import type { TransactionFilterSortInput } from './serverTransaction'
import type { TransactionView } from './transactionView'

const idsOf = (members: TransactionView['paidBy']) => members.map(({ userId }) => userId)

/** Without a bound of its own a period is all time. */
const toTime = (date: string) => (date ? dateToTimestamp(date) : null)

/** Which of a profile's transactions a view asks the server for. */
export const toServerFilter = (
  view: TransactionView,
  profile: AccountProfile | undefined,
): TransactionFilterSortInput['filter'] => ({
  accountProfileId: profile?._id,
  from: toTime(view.dateRange.startDate),
  to: toTime(view.dateRange.endDate),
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
