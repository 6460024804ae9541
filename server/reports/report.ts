import { EXPENSE_CATEGORIES, INCOME_CATEGORIES } from '../../src/core/constants/categories.ts'
import type { Account } from '../accounts/account.ts'
import { type Cents, toUnits } from '../base/money.ts'
import type { Input } from '../base/schemaTypes.ts'
import { calendarDay, DAY, now, parseOffset } from '../base/time.ts'
import { readableProfile } from '../profiles/access.ts'
import { personIn } from '../profiles/past.ts'
import { isGroup, mainCurrency, type Profile } from '../profiles/profile.ts'
import { type DatedEntry, type Entry, readEntries } from '../transactions/entries.ts'
import { datesOf, findTransactions } from '../transactions/find.ts'
import { shareOf } from '../transactions/transaction.ts'
import { inCurrency, ofType, total } from './amounts.ts'
import { groupSums } from './group.ts'
import { readMonths } from './keptSums.ts'

const BUCKETS = ['date', 'week', 'month'] as const
type Bucket = (typeof BUCKETS)[number]

/** What the app's charts expect: a week by days, a month by weeks, a quarter and more by months. */
function bucketFor(from: number, to: number): Bucket {
  const days = Math.floor(Math.abs(to - from) / DAY)
  if (days < 27) return 'date'
  return days < 63 ? 'week' : 'month'
}

function amountsByDay(entries: readonly DatedEntry[], offset: number): Map<number, Cents> {
  const sums = new Map<number, Cents>()
  for (const { date, amount } of entries) {
    const day = Math.floor((date + offset) / DAY)
    sums.set(day, (sums.get(day) ?? 0) + amount)
  }
  return sums
}

function amountsByTime(entries: readonly DatedEntry[], bucket: Bucket, offset: number) {
  const sums = new Map<string, { year: number; amount: Cents } & Record<Bucket, unknown>>()
  for (const [day, added] of amountsByDay(entries, offset)) {
    const { date, week, weekYear, month, year } = calendarDay(day * DAY, 0)
    // The charts count the weeks of a year from zero.
    const values = { date, week: week - 1, month }
    const entry = {
      date: null,
      week: null,
      month: null,
      [bucket]: values[bucket],
      year: bucket === 'week' ? weekYear : year,
    }
    const key = JSON.stringify(entry)
    const amount = (sums.get(key)?.amount ?? 0) + added
    sums.set(key, { ...entry, amount })
  }
  return [...sums.values()]
    .filter((sum) => sum.amount !== 0)
    .map((sum) => ({ ...sum, amount: toUnits(sum.amount) }))
}

const CATEGORIES = [
  ...EXPENSE_CATEGORIES.map(({ key }) => ({ type: 'EXPENSE', category: key as string })),
  { type: 'EXPENSE', category: 'group-expense' },
  ...INCOME_CATEGORIES.map(({ key }) => ({ type: 'INCOME', category: key as string })),
]

export function sumsByCategory(rows: readonly Entry[]) {
  const sums = new Map<string, Cents>()
  for (const { category, amount } of rows) sums.set(category, (sums.get(category) ?? 0) + amount)
  return CATEGORIES.map((entry) => ({ ...entry, amount: sums.get(entry.category) ?? 0 })).filter(
    ({ amount }) => amount > 0,
  )
}

const toMembersOf = (profile: Profile) => (sums: ReadonlyMap<string, Cents>) =>
  [...sums].map(([memberId, amount]) => {
    const { name, picture } = personIn(profile, memberId)
    return {
      _id: memberId,
      amount: toUnits(amount),
      userProfileName: name,
      userProfileAvatar: picture,
    }
  })

/** The parts that only a group has: what the caller and the other members paid and sent. */
function groupParts(profile: Profile, rows: readonly Entry[], me: string) {
  const sums = groupSums(rows, me)
  const toMembers = toMembersOf(profile)
  return {
    expense: { totalAmount: toUnits(sums.totals.expense) },
    sendBy: toMembers(sums.sentTo),
    received: toMembers(sums.receivedFrom),
    paidBy: toMembers(sums.paidForMembers),
    paidFor: toMembers(sums.paidByMembers),
    reportFilter: toMembers(sums.balances).map(({ amount, ...member }) => ({
      ...member,
      debt: Math.max(0, -amount),
      receivable: Math.max(0, amount),
    })),
  }
}

/** To a group's member an expense is what the member has to bear of it. */
const toOwnShares = (rows: readonly DatedEntry[], me: string) =>
  ofType(rows, 'GROUP_EXPENSE').map((row) => ({ ...row, amount: shareOf(row, me) }))

export function reportTransactions(caller: Account, request: Input<'TransactionReportInput'>) {
  const filter = request.filter ?? {}
  const profile = readableProfile(caller, filter.accountProfileId)
  const currency = request.currency || mainCurrency(profile)
  const offset = parseOffset(request.utcOffset)
  const found = findTransactions(caller, profile, filter)
  const [first, last] = datesOf(found)
  const from = filter.from ?? first ?? now()
  const to = filter.to ?? last ?? now()
  const bucket = bucketFor(from, to)
  const rows =
    bucket === 'month'
      ? readMonths(found, currency, offset)
      : inCurrency(readEntries(found), currency)

  const counted = isGroup(profile) ? toOwnShares(rows, caller._id) : rows
  const ofKind = (type: string, of: readonly DatedEntry[]) => ({
    type,
    totalAmount: toUnits(total(of)),
    amountsByTime: amountsByTime(of, bucket, offset),
  })
  return {
    from,
    to,
    currency,
    amountsByType: [
      ofKind('EXPENSE', isGroup(profile) ? counted : ofType(rows, 'EXPENSE')),
      ofKind('INCOME', ofType(rows, 'INCOME')),
    ],
    amountsByCategory: sumsByCategory(counted).map((entry) => ({
      ...entry,
      amount: toUnits(entry.amount),
    })),
    ...(isGroup(profile) && groupParts(profile, rows, caller._id)),
  }
}
