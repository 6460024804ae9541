/*
 * Builds the report of one profile. The profile and currency are settled first, then the
 * transactions are found, and their dates fill in a missing start or end. The resulting span
 * decides how amounts are grouped and where the rows are read. A group's rows are used twice:
 * reduced to the caller's shares for the general sums, and unchanged for the amounts between
 * members.
 */
import { EXPENSE_CATEGORIES, INCOME_CATEGORIES } from '../../src/core/constants/categories.ts'
import {
  NAMED_PERIOD,
  rangeKind,
  reportSums,
  sumByCategory,
} from '../../src/core/money/reportSums.ts'
import type { Account } from '../accounts/account.ts'
import { chooseZone, localTime } from '../base/clock.ts'
import { type Hundredths, toAmount } from '../base/money.ts'
import type { Input } from '../base/schemaTypes.ts'
import { DAY, now } from '../base/time.ts'
import { readableProfile } from '../profiles/access.ts'
import { personIn } from '../profiles/past.ts'
import { isGroup, mainCurrency, type Profile } from '../profiles/profile.ts'
import { type DatedEntry, type Entry, readEntries } from '../transactions/entries.ts'
import { datesOf, type Found, findTransactions } from '../transactions/find.ts'
import { shareOf } from '../transactions/transaction.ts'
import { inCurrency, ofType } from './amounts.ts'
import { groupSums } from './group.ts'
import { readMonths } from './keptSums.ts'
import { openBalances } from './openBalances.ts'

/**
 * Each key is paired with its type, so a key that occurs in both lists still gives two pairs.
 * Bills keep their category when toOwnShares turns them into expenses, so a bill in group-expense
 * matches the pair added here.
 */
const CATEGORIES = [
  ...EXPENSE_CATEGORIES.map(({ key }) => ({ type: 'EXPENSE' as const, category: key as string })),
  { type: 'EXPENSE' as const, category: 'group-expense' },
  ...INCOME_CATEGORIES.map(({ key }) => ({ type: 'INCOME' as const, category: key as string })),
]

export const sumsByCategory = (rows: readonly Entry[]) => sumByCategory(rows, CATEGORIES)

const toMemberAmountsOf = (profile: Profile) => (sums: ReadonlyMap<string, Hundredths>) =>
  [...sums].map(([memberId, amount]) => {
    const { name, picture } = personIn(profile, memberId)
    return {
      _id: memberId,
      amount: toAmount(amount),
      userProfileName: name,
      userProfileAvatar: picture,
    }
  })

/** Returns the parts of a report that only groups have: what the caller and the other members paid, sent and owe. */
function reportMembers(caller: Account, found: Found, currency: string, rows: readonly Entry[]) {
  const { profile } = found
  const sums = groupSums(rows, caller._id)
  const toMemberAmounts = toMemberAmountsOf(profile)
  // The names cross over: paidBy is filled from paidForMembers, and paidFor from paidByMembers. In
  // reportFilter, a balance of -30 becomes a debt of 30 and a receivable of 0, and a balance of 30
  // the reverse.
  return {
    expense: { totalAmount: toAmount(sums.totals.expense) },
    sendBy: toMemberAmounts(sums.sentTo),
    received: toMemberAmounts(sums.receivedFrom),
    paidBy: toMemberAmounts(sums.paidForMembers),
    paidFor: toMemberAmounts(sums.paidByMembers),
    reportFilter: toMemberAmounts(openBalances(caller, found, currency, rows)).map(
      ({ amount, ...member }) => ({
        ...member,
        debt: Math.max(0, -amount),
        receivable: Math.max(0, amount),
      }),
    ),
  }
}

/** Replaces the amount of each bill by the member's own share, because only that is an expense of the member. */
const toOwnShares = (rows: readonly DatedEntry[], me: string) =>
  ofType(rows, 'GROUP_EXPENSE').map((row) => ({
    ...row,
    type: 'EXPENSE',
    amount: shareOf(row, me),
  }))

export function reportTransactions(
  caller: Account,
  request: Input<'TransactionReportInput'>,
  timeZone?: string,
) {
  const filter = request.filter ?? {}
  const profile = readableProfile(caller, filter.accountProfileId)
  const currency = request.currency || mainCurrency(profile)
  const zone = chooseZone(timeZone, request.utcOffset)
  const found = findTransactions(caller, profile, filter)
  const [first, last] = datesOf(found)
  // A date of 0 counts as given, because ?? only replaces null and undefined. Without dates in the
  // filter and without transactions, both ends are the current time.
  const from = filter.from ?? first ?? now()
  const to = filter.to ?? last ?? now()
  // The request only contains dates. Their distance decides whether the report groups its amounts by day, week
  // or month.
  const kind = rangeKind(from, to, NAMED_PERIOD)
  const rows =
    kind === 'month' ? readMonths(found, currency) : inCurrency(readEntries(found), currency)

  // For a group, only bills reach reportSums, so money sent between members is not counted as
  // spending. For other profiles, spreading false adds no fields.
  return {
    from,
    to,
    currency,
    ...reportSums(isGroup(profile) ? toOwnShares(rows, caller._id) : rows, {
      kind,
      categories: CATEGORIES,
      // Rounding down instead of towards zero keeps negative times in the right day: -0.5 days
      // belongs to day -1, not to day 0.
      dayOf: ({ date }) => Math.floor(localTime(date, zone) / DAY),
    }),
    ...(isGroup(profile) && reportMembers(caller, found, currency, rows)),
  }
}
