/*
 * Answers a chat request for transactions by turning its filters into one search, then reading
 * that search twice: once for a page of items and once for sums. Because both reads start from the
 * same result, the items and the totals follow the same filters. The transactions go out as
 * `listed`, apart from the payload, which carries the totals, the currency and the filters that
 * were used.
 */
import type { MessageType } from '../../src/core/constants/messageTypes.ts'
import type { Account } from '../accounts/account.ts'
import { readPage } from '../base/paging.ts'
import type { Input } from '../base/schemaTypes.ts'
import { sql } from '../base/sql.ts'
import { readableProfile } from '../profiles/access.ts'
import { mainCurrency } from '../profiles/profile.ts'
import { readSums } from '../reports/keptSums.ts'
import { totalsOf } from '../reports/totals.ts'
import { findTransactions } from '../transactions/find.ts'
import { readTransactions } from '../transactions/read.ts'

/** The message type for each type of transaction. It decides which card shows the list. */
const MESSAGE_TYPES = new Map<string | null | undefined, MessageType>([
  ['EXPENSE', 'LIST_EXPENSE'],
  ['GROUP_EXPENSE', 'LIST_EXPENSE'],
  ['INCOME', 'LIST_INCOME'],
  ['SEND_MONEY', 'LIST_SEND_MONEY'],
])

/** Returns the reply to a request for transactions: the first page of the list, and the totals of the whole list. */
export function answerWithList(
  caller: Account,
  params: Input<'ChatListTransactionInput'>,
  pagination: Input<'PaginationInput'>,
) {
  const profile = readableProfile(caller, params.accountProfileId)
  // An empty string also falls back to the profile's main currency, which `??` would not do.
  const currency = params.currency || mainCurrency(profile)
  const { timeFilter, paidBy, paidFor, sentTo, receivedFrom } = params
  const members = { paidBy, paidFor, sentTo, receivedFrom }
  const period = { from: timeFilter?.from, to: timeFilter?.to }
  // Without a type the array stays empty, so the search gets no type condition. GROUP_EXPENSE
  // matches only its own rows, although it shares a message type with EXPENSE.
  const typeCondition = params.type ? [sql`type = ${params.type}`] : []
  const found = findTransactions(caller, profile, { ...period, ...members }, typeCondition)
  const { items, nextPage } = readPage(pagination, (window) =>
    readTransactions(found, window, { isRising: false }),
  )
  // The sums come from `found`, not from `items`, so the page size does not change them.
  const { totalIncome, totalExpense } = totalsOf(profile, readSums(found, currency), caller._id)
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
