import { defineCollection } from '../base/collection.ts'
import { defineTable, run } from '../base/database.ts'
import { sql } from '../base/sql.ts'
import { DAY, HOUR } from '../base/time.ts'
import { mainCurrency, type Profile } from '../profiles/profile.ts'
import { type DatedEntry, readEntries } from '../transactions/entries.ts'
import { datesOf, type Found, findAll, findAround } from '../transactions/find.ts'
import type { Transaction } from '../transactions/transaction.ts'
import { inCurrency } from './amounts.ts'
import { MemberSums } from './group.ts'

/**
 * What all transactions of a profile add up to in its main currency, for all time and for each month.
 * Every page of the history and every report of all time shows it, so it is kept and moves with each write.
 */
interface KeptSums {
  _id: string
  accountProfileId: string
  currency: string
  /** The middle of the month; null for all time. */
  month: number | null
  entries: DatedEntry[]
}

const keptSums = defineCollection<KeptSums, 'accountProfileId'>({
  name: 'kept_sums',
  indexes: [['accountProfileId']],
  audience: () => [],
})
// A start works them out anew: exchange rates and rules may have changed with the code.
defineTable('DELETE FROM kept_sums')

/** Fewer entries with the same sums: one for each type, category and pair of people. */
function addUp(entries: readonly DatedEntry[], date: number): DatedEntry[] {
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

/** No clock is further from UTC. Within these hours of a month's beginning some people have the former one. */
const FURTHEST_CLOCK = 14 * HOUR

function startOfMonth(time: number): number {
  const date = new Date(time)
  return Date.UTC(date.getUTCFullYear(), date.getUTCMonth())
}

/** The middle of the month that a time belongs to; nothing if that depends on where somebody lives. */
function monthOf({ date }: DatedEntry): number | undefined {
  const start = startOfMonth(date - FURTHEST_CLOCK)
  return start === startOfMonth(date + FURTHEST_CLOCK) ? start + 15 * DAY : undefined
}

const idOf = (accountProfileId: string, month: number | null) => `${accountProfileId} ${month}`

/** Adds the entries to the sums of all time and to those of the months that are theirs for everybody. */
function add(
  { accountProfileId, currency }: Pick<KeptSums, 'accountProfileId' | 'currency'>,
  entries: readonly DatedEntry[],
): void {
  const months = Map.groupBy(entries, monthOf)
  for (const [month, added] of [[null, entries] as const, ...months]) {
    if (month === undefined) continue
    const _id = idOf(accountProfileId, month)
    const sums = addUp([...(keptSums.get(_id)?.entries ?? []), ...added], month ?? 0)
    keptSums.put({ _id, accountProfileId, currency, month, entries: sums })
  }
}

const negative = (entry: DatedEntry): DatedEntry => ({
  ...entry,
  amount: -entry.amount,
  splitFor: entry.splitFor.map((share) => ({ ...share, amount: -share.amount })),
})

/** Takes the old transaction out of the sums of its profile and puts in the new one. */
export function moveSums(before: Transaction | undefined, after: Transaction): void {
  const allTime = keptSums.get(idOf(after.accountProfileId, null))
  if (!allTime) return
  const old = inCurrency(before ? [before] : [], allTime.currency).map(negative)
  add(allTime, [...old, ...inCurrency(after.isDeleted ? [] : [after], allTime.currency)])
}

/** The sums of all time. Those of the months are kept with them. */
function sumsOf(profile: Profile): KeptSums {
  const { _id: accountProfileId } = profile
  const currency = mainCurrency(profile)
  const kept = keptSums.get(idOf(accountProfileId, null))
  if (kept?.currency === currency) return kept
  run(sql`DELETE FROM kept_sums WHERE accountProfileId = ${accountProfileId}`)
  const entries = inCurrency(readEntries(findAll(profile)), currency)
  add({ accountProfileId, currency }, entries)
  return sumsOf(profile)
}

const areKept = ({ profile, isWhole }: Found, currency: string) =>
  isWhole && currency === mainCurrency(profile)

/** Entries in one currency that add up to what the found transactions do. */
export const readSums = (found: Found, currency: string): DatedEntry[] =>
  areKept(found, currency)
    ? sumsOf(found.profile).entries
    : inCurrency(readEntries(found), currency)

/** When each month begins that some of them may be near to. */
function monthStarts(found: Found): number[] {
  const [first = 0, last = 0] = datesOf(found)
  const starts: number[] = []
  let start = startOfMonth(first)
  while (start <= last + FURTHEST_CLOCK) {
    starts.push(start)
    start = startOfMonth(start + 32 * DAY)
  }
  return starts
}

/** The same for whoever goes by months: only that of an entry's date counts, by any clock. */
export function readMonths(found: Found, currency: string): DatedEntry[] {
  if (!areKept(found, currency)) return inCurrency(readEntries(found), currency)
  const { accountProfileId } = sumsOf(found.profile)
  const months = keptSums.find({ accountProfileId }).filter(({ month }) => month !== null)
  const between = readEntries(findAround(found.profile, monthStarts(found), FURTHEST_CLOCK))
  return [...months.flatMap(({ entries }) => entries), ...inCurrency(between, currency)].sort(
    (one, other) => one.date - other.date,
  )
}
