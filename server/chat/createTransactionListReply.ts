import type { MessageType } from '../../src/core/constants/messageTypes.ts'
import type { Account } from '../accounts/account.ts'
import { readPage } from '../base/paging.ts'
import type { Input } from '../base/schemaTypes.ts'
import { sql } from '../base/sql.ts'
import { requireReadableProfile } from '../profiles/access.ts'
import { getMainCurrency } from '../profiles/profile.ts'
import { calculateTotals } from '../reports/calculateTotals.ts'
import { readCombinedEntries } from '../reports/storedSums.ts'
import { readTransactions } from '../transactions/readTransactions.ts'
import { selectTransactions } from '../transactions/selectTransactions.ts'

/** The message type for a list of each transaction type. The app uses it to choose a card for the list. */
const MESSAGE_TYPES = new Map<string | null | undefined, MessageType>([
  ['EXPENSE', 'LIST_EXPENSE'],
  ['GROUP_EXPENSE', 'LIST_EXPENSE'],
  ['INCOME', 'LIST_INCOME'],
  ['SEND_MONEY', 'LIST_SEND_MONEY'],
])

/**
 * Creates the reply to a request such as "Show my expenses": one page of transactions, and the totals of all pages.
 */
export function createTransactionListReply(
  caller: Account,
  params: Input<'ChatListTransactionInput'>,
  pagination: Input<'PaginationInput'>,
) {
  const profile = requireReadableProfile(caller, params.accountProfileId)
  const currency = params.currency || getMainCurrency(profile)
  const { timeFilter, paidBy, paidFor, sentTo, receivedFrom } = params
  const members = { paidBy, paidFor, sentTo, receivedFrom }
  const period = { from: timeFilter?.from, to: timeFilter?.to }
  const typeCondition = params.type ? [sql`type = ${params.type}`] : []
  const selection = selectTransactions(caller, profile, { ...period, ...members }, typeCondition)
  const { items, nextPage } = readPage(pagination, (window) =>
    readTransactions(selection, window, { isAscending: false }),
  )
  const { totalIncome, totalExpense } = calculateTotals(
    profile,
    readCombinedEntries(selection, currency),
    caller._id,
  )
  return {
    listed: items,
    payload: {
      payloadType: MESSAGE_TYPES.get(params.type) ?? 'LIST_TRANSACTION',
      transactionList: {
        nextPage,
        totalIncome,
        totalExpense,
        currency,
        timeFilter,
        ...members,
      },
    },
  }
}
