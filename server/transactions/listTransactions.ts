/*
 * Builds the answer to a request for a profile's transactions: overall totals, one page of rows
 * and the totals of each period on that page. The caller's right to read the profile is checked
 * before transactions are selected. One selection feeds both the page and the combined entries for
 * the totals, so the two follow the same filter. The page is then split into periods in the
 * reader's time zone.
 */
import { GROUP_BY, ORDER_BY, SORT_BY } from '../../src/core/constants/sortCodes.ts'
import type { Account } from '../accounts/account.ts'
import { readPage } from '../base/paging.ts'
import type { Input } from '../base/schemaTypes.ts'
import { toCalendarDay } from '../base/time.ts'
import { pickValidTimeZone, toLocalTime } from '../base/timeZone.ts'
import { requireReadableProfile } from '../profiles/access.ts'
import { getMainCurrency } from '../profiles/profile.ts'
import { calculateOpenBalances } from '../reports/calculateOpenBalances.ts'
import { calculateTotals } from '../reports/calculateTotals.ts'
import { convertEntriesToCurrency } from '../reports/convertEntriesToCurrency.ts'
import { readCombinedEntries } from '../reports/storedSums.ts'
import { createSearchConditions } from './filterConditions.ts'
import { readTransactions } from './readTransactions.ts'
import { selectTransactions } from './selectTransactions.ts'
import { toTransactionView } from './toTransactionView.ts'
import type { Transaction } from './transaction.ts'

/**
 * Identifies a period and is sent along with its transactions. Null marks a field that plays no
 * part in the grouping; without a grouping, all four are null.
 */
interface GroupId {
  date: string | null
  week: number | null
  month: number | null
  year: number | null
}

/**
 * Expects a time that is already shifted to the reader's zone. With the stored time, a purchase
 * shortly after midnight could land on the day before.
 */
function getGroupId(local: number, groupBy: number | null | undefined): GroupId {
  const none: GroupId = { date: null, week: null, month: null, year: null }
  const { date, week, weekYear, month, year } = toCalendarDay(local)
  if (groupBy === GROUP_BY.date) return { ...none, date }
  // The year must be the one that the week is counted in, not the one of the date. In ISO
  // numbering, 1 January 2027 lies in week 53 of 2026 and belongs with the last days of December.
  if (groupBy === GROUP_BY.week) return { ...none, week, year: weekYear }
  if (groupBy === GROUP_BY.month) return { ...none, month, year }
  return none
}

/**
 * Groups transactions by day, week or month. In a list that is sorted by amount, the transactions of a group
 * are not always next to each other.
 */
function groupByPeriod(
  transactions: readonly Transaction[],
  zone: string,
  groupBy?: number | null,
) {
  const groups = new Map<string, { groupId: GroupId; transactions: Transaction[] }>()
  for (const transaction of transactions) {
    const groupId = getGroupId(toLocalTime(transaction.date, zone), groupBy)
    // Two id objects with the same fields would be different keys of a Map, so they are compared
    // as text.
    const key = JSON.stringify(groupId)
    const group = groups.get(key) ?? { groupId, transactions: [] }
    group.transactions.push(transaction)
    groups.set(key, group)
  }
  // A Map returns its values in the order in which the keys were added. Groups therefore follow
  // their first transaction on the page, and the sorting of the query is kept.
  return [...groups.values()]
}

/** Returns a page of a profile's transactions, and the totals of all transactions that match the filter. */
export function listTransactions(
  caller: Account,
  request: Input<'TransactionFilterSortInput'>,
  pagination: Input<'PaginationInput'>,
  timeZone?: string,
) {
  const filter = request.filter ?? {}
  const profile = requireReadableProfile(caller, filter.accountProfileId)
  const currency = request.currency || getMainCurrency(profile)
  const { sortBy, orderBy, groupBy } = request.sortGroup ?? {}
  // The same zone is used for the sections of the query and for the groups below. If they
  // differed, a transaction near midnight could be sorted into one day and shown in another.
  const zone = pickValidTimeZone(timeZone, request.utcOffset)
  const selection = selectTransactions(
    caller,
    profile,
    filter,
    createSearchConditions(request.searchText),
  )
  // Any order other than the two named here, or none, gives a descending list, with the latest
  // dates or the largest amounts first.
  const { items, nextPage } = readPage(pagination, (window) =>
    readTransactions(selection, window, {
      byAmountIn: sortBy === SORT_BY.amount ? currency : undefined,
      isAscending: orderBy === ORDER_BY.oldToNew || orderBy === ORDER_BY.lowToHigh,
      sections: { groupBy, zone },
    }),
  )
  // Deleted transactions can be listed, but do not count towards the totals.
  const isCounted = !filter.showDeletedTransaction
  const sums = isCounted ? readCombinedEntries(selection, currency) : []
  // The open balances are calculated for the whole selection only. The totals of a period do
  // without them and count just the transactions on this page.
  return {
    ...calculateTotals(
      profile,
      sums,
      caller._id,
      calculateOpenBalances(caller, selection, currency, sums),
    ),
    nextPage,
    defaultCurrency: getMainCurrency(profile),
    transactionGroups: groupByPeriod(items, zone, groupBy).map(({ groupId, transactions }) => ({
      ...calculateTotals(
        profile,
        isCounted ? convertEntriesToCurrency(transactions, currency) : [],
        caller._id,
      ),
      groupId,
      transactions: transactions.map((transaction) =>
        toTransactionView(transaction, caller._id, profile),
      ),
    })),
  }
}
