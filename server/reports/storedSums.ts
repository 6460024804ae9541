import { defineCollection } from '../base/collection.ts'
import { addSetupStatement, executeSql } from '../base/database.ts'
import { sql } from '../base/sql.ts'
import { DAY, HOUR } from '../base/time.ts'
import { getMainCurrency, type Profile } from '../profiles/profile.ts'
import { type DatedEntry, readTransactionAmounts } from '../transactions/entries.ts'
import {
  findFirstAndLastDate,
  selectAllTransactions,
  selectTransactionsNear,
  type TransactionSelection,
} from '../transactions/selectTransactions.ts'
import type { Transaction } from '../transactions/transaction.ts'
import { convertEntriesToCurrency } from './convertEntriesToCurrency.ts'
import { MemberSums } from './groupBalances.ts'

/**
 * Cached totals of a profile's transactions, for one month or for all time. The history shows totals on every
 * page, so they are updated with each transaction instead of being calculated for each request.
 */
interface StoredSums {
  _id: string
  accountProfileId: string
  currency: string
  /** A time in the middle of the month, or null for all time. */
  month: number | null
  entries: DatedEntry[]
}

const storedSums = defineCollection<StoredSums, 'accountProfileId'>({
  name: 'kept_sums',
  indexes: [['accountProfileId']],
  audience: () => [],
})
// Clear the cache at every start, because a new version of the server may calculate the totals differently.
addSetupStatement('DELETE FROM kept_sums')

/** Adds up the amounts of entries with the same type, category and members, to store fewer entries. */
function combineEntries(entries: readonly DatedEntry[], date: number): DatedEntry[] {
  const sums = new Map<string, DatedEntry & { shares: MemberSums }>()
  for (const { type, category, currency, userId, recipientId, amount, splitFor } of entries) {
    const key = [type, category, userId, recipientId].join()
    const empty = { date, type, category, currency, userId, recipientId, amount: 0, splitFor: [] }
    const sum = sums.get(key) ?? { ...empty, shares: new MemberSums() }
    sum.amount += amount
    for (const share of splitFor) sum.shares.add(share.memberId, share.amount)
    sums.set(key, sum)
  }
  return [...sums.values()].map(({ shares, ...sum }) => ({
    ...sum,
    splitFor: [...shares].map(([memberId, amount]) => ({ memberId, amount })),
  }))
}

/**
 * The largest UTC offset of any time zone. If a transaction is closer than this to the start of a month, its
 * month depends on the time zone.
 */
const MAX_UTC_OFFSET = 14 * HOUR

function getStartOfMonth(time: number): number {
  const date = new Date(time)
  return Date.UTC(date.getUTCFullYear(), date.getUTCMonth())
}

/**
 * Returns the middle of the month in which a transaction was made, or
 * undefined if the month depends on the time zone.
 */
function getMiddleOfMonth({ date }: DatedEntry): number | undefined {
  const start = getStartOfMonth(date - MAX_UTC_OFFSET)
  return start === getStartOfMonth(date + MAX_UTC_OFFSET) ? start + 15 * DAY : undefined
}

const getSumsId = (accountProfileId: string, month: number | null) => `${accountProfileId} ${month}`

/**
 * Adds entries to the totals of all time and of their month. Skips the month if it depends on the time zone.
 */
function addToSums(
  { accountProfileId, currency }: Pick<StoredSums, 'accountProfileId' | 'currency'>,
  entries: readonly DatedEntry[],
): void {
  const months = Map.groupBy(entries, getMiddleOfMonth)
  for (const [month, added] of [[null, entries] as const, ...months]) {
    if (month === undefined) continue
    const _id = getSumsId(accountProfileId, month)
    const sums = combineEntries([...(storedSums.get(_id)?.entries ?? []), ...added], month ?? 0)
    storedSums.put({ _id, accountProfileId, currency, month, entries: sums })
  }
}

const negateEntry = (entry: DatedEntry): DatedEntry => ({
  ...entry,
  amount: -entry.amount,
  splitFor: entry.splitFor.map((share) => ({ ...share, amount: -share.amount })),
})

/** Updates the cached totals of a profile after a transaction was created, edited or deleted. */
export function updateStoredSums(before: Transaction | undefined, after: Transaction): void {
  const allTime = storedSums.get(getSumsId(after.accountProfileId, null))
  if (!allTime) return
  const old = convertEntriesToCurrency(before ? [before] : [], allTime.currency).map(negateEntry)
  addToSums(allTime, [
    ...old,
    ...convertEntriesToCurrency(after.isDeleted ? [] : [after], allTime.currency),
  ])
}

/** Returns the cached totals of all time. If they are missing or in another currency, calculates all totals again. */
function getSums(profile: Profile): StoredSums {
  const { _id: accountProfileId } = profile
  const currency = getMainCurrency(profile)
  const stored = storedSums.get(getSumsId(accountProfileId, null))
  if (stored?.currency === currency) return stored
  executeSql(sql`DELETE FROM kept_sums WHERE accountProfileId = ${accountProfileId}`)
  const entries = convertEntriesToCurrency(
    readTransactionAmounts(selectAllTransactions(profile)),
    currency,
  )
  addToSums({ accountProfileId, currency }, entries)
  return getSums(profile)
}

const hasStoredSums = ({ profile, isUnfiltered }: TransactionSelection, currency: string) =>
  isUnfiltered && currency === getMainCurrency(profile)

/**
 * Returns entries that add up to the same totals as the selected transactions. Uses the cached totals if
 * possible, because there are far fewer of them.
 */
export const readCombinedEntries = (
  selection: TransactionSelection,
  currency: string,
): DatedEntry[] =>
  hasStoredSums(selection, currency)
    ? getSums(selection.profile).entries
    : convertEntriesToCurrency(readTransactionAmounts(selection), currency)

/** Returns the start of each month from the first to the last selected transaction. */
function getMonthStarts(selection: TransactionSelection): number[] {
  const [first = 0, last = 0] = findFirstAndLastDate(selection)
  const starts: number[] = []
  let start = getStartOfMonth(first)
  while (start <= last + MAX_UTC_OFFSET) {
    starts.push(start)
    start = getStartOfMonth(start + 32 * DAY)
  }
  return starts
}

/**
 * Returns entries that add up to the same monthly totals as the selected transactions. An entry can contain
 * all payments of a month, so the exact day of its date has no meaning.
 */
export function readMonthlyEntries(
  selection: TransactionSelection,
  currency: string,
): DatedEntry[] {
  if (!hasStoredSums(selection, currency))
    return convertEntriesToCurrency(readTransactionAmounts(selection), currency)
  const { accountProfileId } = getSums(selection.profile)
  const months = storedSums.find({ accountProfileId }).filter(({ month }) => month !== null)
  const nearMonthStarts = readTransactionAmounts(
    selectTransactionsNear(selection.profile, getMonthStarts(selection), MAX_UTC_OFFSET),
  )
  return [
    ...months.flatMap(({ entries }) => entries),
    ...convertEntriesToCurrency(nearMonthStarts, currency),
  ].sort((one, other) => one.date - other.date)
}
