/*
 * Answers a request for a list of transactions with one page of rows in groups and with totals.
 * Currency and time zone are settled first, because sorting, grouping and sums depend on them. The
 * filter and the search text become one selection, and both the page and the overall totals are
 * read from it, so these totals also cover matching rows on other pages.
 */
import { GROUP_BY, ORDER_BY, SORT_BY } from '../../src/core/constants/sortCodes.ts'
import type { Account } from '../accounts/account.ts'
import { chooseZone, localTime } from '../base/clock.ts'
import { readPage } from '../base/paging.ts'
import type { Input } from '../base/schemaTypes.ts'
import { calendarDay } from '../base/time.ts'
import { readableProfile } from '../profiles/access.ts'
import { mainCurrency } from '../profiles/profile.ts'
import { inCurrency } from '../reports/amounts.ts'
import { readSums } from '../reports/keptSums.ts'
import { openBalances } from '../reports/openBalances.ts'
import { totalsOf } from '../reports/totals.ts'
import { searchFor } from './filter.ts'
import { findTransactions } from './find.ts'
import { readTransactions } from './read.ts'
import type { Transaction } from './transaction.ts'
import { toTransaction } from './views.ts'

/**
 * The period of one group. Fields that the chosen grouping does not use are null, so a group for a
 * month has only month and year.
 */
interface GroupId {
  date: string | null
  week: number | null
  month: number | null
  year: number | null
}

function getGroupId(local: number, groupBy: number | null | undefined): GroupId {
  const none: GroupId = { date: null, week: null, month: null, year: null }
  const { date, week, weekYear, month, year } = calendarDay(local)
  if (groupBy === GROUP_BY.date) return { ...none, date }
  // The days around New Year can belong to a week of another year. In ISO numbering, for example,
  // 30 December 2024 lies in week 1 of 2025. With the plain year, it would share a group with the
  // first week of 2024.
  if (groupBy === GROUP_BY.week) return { ...none, week, year: weekYear }
  if (groupBy === GROUP_BY.month) return { ...none, month, year }
  // Without a known grouping, every row gets the same id, so the whole page becomes one group.
  return none
}

/**
 * Groups the rows of a page by period. If they are sorted by amount, the rows of a group may not be next to
 * each other.
 */
function groupRows(rows: readonly Transaction[], zone: string, groupBy?: number | null) {
  const groups = new Map<string, { groupId: GroupId; rows: Transaction[] }>()
  for (const row of rows) {
    const groupId = getGroupId(localTime(row.date, zone), groupBy)
    // A Map compares objects by identity, so the text of the id serves as the key. Equal ids give
    // equal texts, because each copy of none keeps the order of its fields.
    const key = JSON.stringify(groupId)
    const group = groups.get(key) ?? { groupId, rows: [] }
    group.rows.push(row)
    groups.set(key, group)
  }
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
  const profile = readableProfile(caller, filter.accountProfileId)
  // An empty currency also falls back to the main one, which it would not do with ??.
  const currency = request.currency || mainCurrency(profile)
  const { sortBy, orderBy, groupBy } = request.sortGroup ?? {}
  const zone = chooseZone(timeZone, request.utcOffset)
  const found = findTransactions(caller, profile, filter, searchFor(request.searchText))
  const { items, nextPage } = readPage(pagination, (window) =>
    readTransactions(found, window, {
      byAmountIn: sortBy === SORT_BY.amount ? currency : undefined,
      isRising: orderBy === ORDER_BY.oldToNew || orderBy === ORDER_BY.lowToHigh,
      sections: { groupBy, zone },
    }),
  )
  // Deleted transactions can be listed, but are not part of any total.
  const isCounted = !filter.showDeletedTransaction
  // With the flag set, no sums are read, and the overall totals and those of the groups are built
  // from empty lists.
  const sums = isCounted ? readSums(found, currency) : []
  // The totals of a group cover only its rows on this page. A month that continues on the next
  // page gets a group there too, with totals for the rest.
  return {
    ...totalsOf(profile, sums, caller._id, openBalances(caller, found, currency, sums)),
    nextPage,
    defaultCurrency: mainCurrency(profile),
    transactionGroups: groupRows(items, zone, groupBy).map(({ groupId, rows }) => ({
      ...totalsOf(profile, isCounted ? inCurrency(rows, currency) : [], caller._id),
      groupId,
      transactions: rows.map((row) => toTransaction(row, caller._id, profile)),
    })),
  }
}
