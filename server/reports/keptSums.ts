import { defineCollection } from '../base/collection.ts'
import { defineTable, run } from '../base/database.ts'
import { sql } from '../base/sql.ts'
import { startOfMonth } from '../base/time.ts'
import { mainCurrency, type Profile } from '../profiles/profile.ts'
import { type DatedEntry, readEntries } from '../transactions/entries.ts'
import { type Found, findAll } from '../transactions/find.ts'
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
  /** By which clocks the months begin, as their offset from UTC. */
  offset: number
  /** When the month began; null for all time. */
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

const idOf = (accountProfileId: string, month: number | null) => `${accountProfileId} ${month}`

/** Adds the entries to the sums of all time and to those of their months. */
function add(
  {
    accountProfileId,
    currency,
    offset,
  }: Pick<KeptSums, 'accountProfileId' | 'currency' | 'offset'>,
  entries: readonly DatedEntry[],
): void {
  const months = Map.groupBy(entries, ({ date }) => startOfMonth(date, offset))
  for (const [month, added] of [[null, entries] as const, ...months]) {
    const _id = idOf(accountProfileId, month)
    const sums = addUp([...(keptSums.get(_id)?.entries ?? []), ...added], month ?? 0)
    keptSums.put({ _id, accountProfileId, currency, offset, month, entries: sums })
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

/** The sums of all time, with months by the clocks at that offset if it matters. */
function sumsOf(profile: Profile, offset?: number): KeptSums {
  const { _id: accountProfileId } = profile
  const currency = mainCurrency(profile)
  const kept = keptSums.get(idOf(accountProfileId, null))
  if (kept?.currency === currency && kept.offset === (offset ?? kept.offset)) return kept
  run(sql`DELETE FROM kept_sums WHERE accountProfileId = ${accountProfileId}`)
  const entries = inCurrency(readEntries(findAll(profile)), currency)
  add({ accountProfileId, currency, offset: offset ?? 0 }, entries)
  return sumsOf(profile, offset)
}

const areKept = ({ profile, isWhole }: Found, currency: string) =>
  isWhole && currency === mainCurrency(profile)

/** Entries in one currency that add up to what the found transactions do. */
export const readSums = (found: Found, currency: string): DatedEntry[] =>
  areKept(found, currency)
    ? sumsOf(found.profile).entries
    : inCurrency(readEntries(found), currency)

/** The same by months: of an entry's date only the month counts. */
export function readMonths(found: Found, currency: string, offset: number): DatedEntry[] {
  if (!areKept(found, currency)) return inCurrency(readEntries(found), currency)
  const { accountProfileId } = sumsOf(found.profile, offset)
  return keptSums
    .find({ accountProfileId })
    .filter(({ month }) => month !== null)
    .sort((one, other) => Number(one.month) - Number(other.month))
    .flatMap(({ entries }) => entries)
}
