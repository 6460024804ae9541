import { EXPENSE_CATEGORIES, INCOME_CATEGORIES } from '../../src/core/constants/categories.ts'
import type { Account } from '../accounts/account.ts'
import { type Cents, toUnits } from '../base/money.ts'
import type { Input } from '../base/schemaTypes.ts'
import { calendarDay, DAY, now, parseOffset } from '../base/time.ts'
import { readableProfile } from '../profiles/access.ts'
import { personIn } from '../profiles/past.ts'
import { isGroup, mainCurrency, type Profile } from '../profiles/profile.ts'
import { findTransactions } from '../transactions/filter.ts'
import { shareOf, type Transaction } from '../transactions/transaction.ts'
import { inCurrency, ofType, total } from './amounts.ts'
import { groupSums } from './group.ts'

const BUCKETS = ['date', 'week', 'month'] as const
type Bucket = (typeof BUCKETS)[number]

/** What the app's charts expect: a week by days, a month by weeks, a quarter and more by months. */
function bucketFor(from: number, to: number): Bucket {
  const days = Math.floor(Math.abs(to - from) / DAY)
  if (days < 27) return 'date'
  return days < 63 ? 'week' : 'month'
}

function amountsByTime(rows: readonly Transaction[], bucket: Bucket, offset: number) {
  const sums = new Map<string, { year: number; amount: Cents } & Record<Bucket, unknown>>()
  for (const row of rows) {
    const { date, week, weekYear, month, year } = calendarDay(row.date, offset)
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
    const amount = (sums.get(key)?.amount ?? 0) + row.amount
    sums.set(key, { ...entry, amount })
  }
  return [...sums.values()].map((sum) => ({ ...sum, amount: toUnits(sum.amount) }))
}

const CATEGORIES = [
  ...EXPENSE_CATEGORIES.map(({ key }) => ({ type: 'EXPENSE', category: key as string })),
  { type: 'EXPENSE', category: 'group-expense' },
  ...INCOME_CATEGORIES.map(({ key }) => ({ type: 'INCOME', category: key as string })),
]

export function sumsByCategory(rows: readonly Transaction[]) {
  return CATEGORIES.map(({ type, category }) => ({
    type,
    category,
    amount: total(rows.filter((row) => row.category === category)),
  })).filter(({ amount }) => amount > 0)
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
function groupParts(profile: Profile, rows: readonly Transaction[], me: string) {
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
const toOwnShares = (rows: readonly Transaction[], me: string) =>
  ofType(rows, 'GROUP_EXPENSE').map((row) => ({ ...row, amount: shareOf(row, me) }))

export function reportTransactions(caller: Account, request: Input<'TransactionReportInput'>) {
  const filter = request.filter ?? {}
  const profile = readableProfile(caller, filter.accountProfileId)
  const currency = request.currency || mainCurrency(profile)
  const rows = inCurrency(findTransactions(caller, profile, filter), currency)
  const dates = rows.map((row) => row.date).sort((one, other) => one - other)
  const from = filter.from ?? dates[0] ?? now()
  const to = filter.to ?? dates.at(-1) ?? now()

  const counted = isGroup(profile) ? toOwnShares(rows, caller._id) : rows
  const bucket = bucketFor(from, to)
  const ofKind = (type: string, of: readonly Transaction[]) => ({
    type,
    totalAmount: toUnits(total(of)),
    amountsByTime: amountsByTime(of, bucket, parseOffset(request.utcOffset)),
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
