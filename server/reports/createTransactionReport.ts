/*
 * Builds the transaction report for a period: sums by time and category, and for groups also what
 * the caller and the other members paid, sent and owe. The profile and currency are settled first,
 * then the selection, whose dates fill in missing limits of the period. The length of that period
 * decides how entries are read, and the same entries then feed both the sums and the member lists.
 */
import { EXPENSE_CATEGORIES, INCOME_CATEGORIES } from '../../src/core/constants/categories.ts'
import {
  calculateReportSums,
  chooseRangeKind,
  NAMED_PERIOD_THRESHOLDS,
  sumByCategory,
} from '../../src/core/money/reportSums.ts'
import type { Account } from '../accounts/account.ts'
import { type Hundredths, toAmount } from '../base/money.ts'
import type { Input } from '../base/schemaTypes.ts'
import { DAY, now } from '../base/time.ts'
import { pickValidTimeZone, toLocalTime } from '../base/timeZone.ts'
import { requireReadableProfile } from '../profiles/access.ts'
import { getMainCurrency, isGroupProfile, type Profile } from '../profiles/profile.ts'
import { getVisibleNameAndPicture } from '../profiles/snapshots.ts'
import { type DatedEntry, type Entry, readTransactionAmounts } from '../transactions/entries.ts'
import {
  findFirstAndLastDate,
  selectTransactions,
  type TransactionSelection,
} from '../transactions/selectTransactions.ts'
import { getMemberShare } from '../transactions/transaction.ts'
import { calculateOpenBalances } from './calculateOpenBalances.ts'
import { convertEntriesToCurrency, filterByType } from './convertEntriesToCurrency.ts'
import { sumGroupEntries } from './groupBalances.ts'
import { readMonthlyEntries } from './storedSums.ts'

/**
 * Each key carries its type because expenses and incomes share this one list.
 */
const CATEGORIES = [
  ...EXPENSE_CATEGORIES.map(({ key }) => ({ type: 'EXPENSE' as const, category: key as string })),
  { type: 'EXPENSE' as const, category: 'group-expense' },
  ...INCOME_CATEGORIES.map(({ key }) => ({ type: 'INCOME' as const, category: key as string })),
]

export const sumEntriesByCategory = (entries: readonly Entry[]) =>
  sumByCategory(entries, CATEGORIES)

/**
 * Takes the profile first, so that one converter serves all the member lists of a report.
 */
const createMemberAmountsConverter =
  (profile: Profile) => (sums: ReadonlyMap<string, Hundredths>) =>
    [...sums].map(([memberId, amount]) => {
      const { name, picture } = getVisibleNameAndPicture(profile, memberId)
      return {
        _id: memberId,
        amount: toAmount(amount),
        userProfileName: name,
        userProfileAvatar: picture,
      }
    })

/** Returns the additional fields in the report of a group: what the members paid, sent and owe each other. */
function reportMembers(
  caller: Account,
  selection: TransactionSelection,
  currency: string,
  entries: readonly Entry[],
) {
  const { profile } = selection
  const sums = sumGroupEntries(entries, caller._id)
  const toMemberAmounts = createMemberAmountsConverter(profile)
  // `paidBy` has the shares in bills that the caller paid, the caller's own included. `paidFor`
  // has the caller's shares in bills of others, listed under whoever paid. In `reportFilter` a
  // balance of -10 becomes debt 10 and receivable 0, so at most one of the two is above zero.
  return {
    expense: { totalAmount: toAmount(sums.totals.expense) },
    sendBy: toMemberAmounts(sums.sentTo),
    received: toMemberAmounts(sums.receivedFrom),
    paidBy: toMemberAmounts(sums.paidForMembers),
    paidFor: toMemberAmounts(sums.paidByMembers),
    reportFilter: toMemberAmounts(calculateOpenBalances(caller, selection, currency, entries)).map(
      ({ amount, ...member }) => ({
        ...member,
        debt: Math.max(0, -amount),
        receivable: Math.max(0, amount),
      }),
    ),
  }
}

/**
 * Replaces the total of each bill with the member's own share, because only the share is the member's expense.
 */
const toOwnShares = (entries: readonly DatedEntry[], me: string) =>
  filterByType(entries, 'GROUP_EXPENSE').map((entry) => ({
    ...entry,
    type: 'EXPENSE',
    amount: getMemberShare(entry, me),
  }))

export function createTransactionReport(
  caller: Account,
  request: Input<'TransactionReportInput'>,
  timeZone?: string,
) {
  const filter = request.filter ?? {}
  const profile = requireReadableProfile(caller, filter.accountProfileId)
  const currency = request.currency || getMainCurrency(profile)
  const zone = pickValidTimeZone(timeZone, request.utcOffset)
  const selection = selectTransactions(caller, profile, filter)
  const [first, last] = findFirstAndLastDate(selection)
  // A limit from the filter wins, even if it is 0. Without one, the first or last date found
  // counts, and the current time if nothing was found.
  const from = filter.from ?? first ?? now()
  const to = filter.to ?? last ?? now()
  // The length of the period determines whether the report shows days, weeks or months.
  const kind = chooseRangeKind(from, to, NAMED_PERIOD_THRESHOLDS)
  const entries =
    kind === 'month'
      ? readMonthlyEntries(selection, currency)
      : convertEntriesToCurrency(readTransactionAmounts(selection), currency)

  // Only the sums get the own shares. `reportMembers` needs the unchanged entries, because
  // `toOwnShares` drops sent money and turns each bill into an `EXPENSE`, which would leave no
  // `GROUP_EXPENSE` to add up.
  return {
    from,
    to,
    currency,
    ...calculateReportSums(isGroupProfile(profile) ? toOwnShares(entries, caller._id) : entries, {
      kind,
      categories: CATEGORIES,
      // Days are counted in the reader's time zone: 20:00 UTC already belongs to the next day
      // seven hours further east.
      getDay: ({ date }) => Math.floor(toLocalTime(date, zone) / DAY),
    }),
    ...(isGroupProfile(profile) && reportMembers(caller, selection, currency, entries)),
  }
}
