import type { Account } from '../accounts/account.ts'
import { toUnits } from '../base/money.ts'
import { readPage } from '../base/paging.ts'
import type { Input } from '../base/schemaTypes.ts'
import { calendarDay, parseOffset } from '../base/time.ts'
import { readableProfile } from '../profiles/access.ts'
import { isGroup, mainCurrency } from '../profiles/profile.ts'
import { inCurrency, ofType, total } from '../reports/amounts.ts'
import { groupSums } from '../reports/group.ts'
import { findTransactions } from './filter.ts'
import type { Transaction } from './transaction.ts'
import { toTransaction } from './views.ts'

const BY_AMOUNT = 2
const OLD_TO_NEW = 10
const LOW_TO_HIGH = 20
const BY_DAY = 1
const BY_WEEK = 2
const BY_MONTH = 3

interface GroupId {
  date: string | null
  week: number | null
  month: number | null
  year: number | null
}

function groupIdOf(time: number, offset: number, groupBy: number | null | undefined): GroupId {
  const none: GroupId = { date: null, week: null, month: null, year: null }
  const { date, week, weekYear, month, year } = calendarDay(time, offset)
  if (groupBy === BY_DAY) return { ...none, date }
  if (groupBy === BY_WEEK) return { ...none, week, year: weekYear }
  if (groupBy === BY_MONTH) return { ...none, month, year }
  return none
}

function sort(rows: Transaction[], currency: string, { sortBy, orderBy }: Input<'SortGroupInput'>) {
  const direction = orderBy === OLD_TO_NEW || orderBy === LOW_TO_HIGH ? 1 : -1
  const amounts = new Map(inCurrency(rows, currency).map((row) => [row._id, row.amount]))
  const orderOf = (row: Transaction) =>
    sortBy === BY_AMOUNT ? (amounts.get(row._id) ?? 0) : row.date
  // Of two equal rows the one recorded later is the newer one.
  return rows.sort(
    (one, other) => direction * (orderOf(one) - orderOf(other) || one.createdAt - other.createdAt),
  )
}

/** Groups the rows of a page; sorted by amount, those of one day need not stand together. */
function groupRows(rows: readonly Transaction[], offset: number, groupBy?: number | null) {
  const groups = new Map<string, { groupId: GroupId; rows: Transaction[] }>()
  for (const row of rows) {
    const groupId = groupIdOf(row.date, offset, groupBy)
    const key = JSON.stringify(groupId)
    const group = groups.get(key) ?? { groupId, rows: [] }
    group.rows.push(row)
    groups.set(key, group)
  }
  return [...groups.values()]
}

/** One page of a profile's transactions, with the totals of everything that the filter finds. */
export function listTransactions(
  caller: Account,
  request: Input<'TransactionFilterSortInput'>,
  pagination: Input<'PaginationInput'>,
) {
  const profile = readableProfile(caller, request.filter?.accountProfileId)
  const currency = request.currency || mainCurrency(profile)
  const { sortBy, orderBy, groupBy } = request.sortGroup ?? {}
  const found = findTransactions(caller, profile, request.filter ?? {}, request.searchText ?? '')
  const rows = sort(found, currency, { sortBy, orderBy })
  const { skip, limit, nextPage } = readPage(pagination)
  const page = rows.slice(skip, skip + limit)

  const totals = (of: Transaction[]) => {
    const converted = inCurrency(
      of.filter((row) => !row.isDeleted),
      currency,
    )
    const group = groupSums(isGroup(profile) ? converted : [], caller._id).totals
    const expense = isGroup(profile) ? group.expense : total(ofType(converted, 'EXPENSE'))
    return { group, income: total(ofType(converted, 'INCOME')), expense }
  }
  const { group, income, expense } = totals(rows)
  return {
    nextPage: nextPage(rows.length),
    defaultCurrency: mainCurrency(profile),
    totalIncome: toUnits(income),
    totalExpense: toUnits(expense),
    totalDebt: toUnits(group.debt),
    totalReceivable: toUnits(group.receivable),
    totalPaidBy: toUnits(group.paidBy),
    totalPaidFor: toUnits(group.paidFor),
    totalSend: toUnits(group.send),
    totalReceived: toUnits(group.received),
    transactionGroups: groupRows(page, parseOffset(request.utcOffset), groupBy).map((section) => {
      const sums = totals(section.rows)
      return {
        groupId: section.groupId,
        totalIncome: toUnits(sums.income),
        totalExpense: toUnits(sums.expense),
        transactions: section.rows.map((row) => toTransaction(row, caller._id, profile)),
      }
    }),
  }
}
