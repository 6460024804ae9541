import type { Account } from '../accounts/account.ts'
import type { Hundredths } from '../base/money.ts'
import { isGroup } from '../profiles/profile.ts'
import { type Entry, readEntries } from '../transactions/entries.ts'
import { type Found, findTransactions } from '../transactions/find.ts'
import { inCurrency } from './amounts.ts'
import { balancesIn, owedFor } from './group.ts'
import { readSums } from './keptSums.ts'
import { type Move, openFromPeriod } from './openFromPeriod.ts'

/** Limits a balance to the open one. Returns 0 if they have different signs. */
const limitToOpen = (balance: Hundredths, open: Hundredths): Hundredths =>
  balance > 0 ? Math.max(0, Math.min(balance, open)) : Math.min(0, Math.max(balance, open))

/**
 * Returns what each member of a group still owes the caller from the found transactions, whose entries are
 * `rows`. A negative amount is owed by the caller. If the transactions are filtered by members, other members
 * are left out, even if they have a share in the same bills.
 */
export function openBalances(
  caller: Account,
  found: Found,
  currency: string,
  rows: readonly Entry[],
): ReadonlyMap<string, Hundredths> {
  const { profile, period, members = [] } = found
  const me = caller._id
  // A period without transactions has no debts.
  if (!isGroup(profile) || rows.length === 0) return new Map()

  const allTimeBalances = [
    ...balancesIn(readSums(findTransactions(caller, profile, {}), currency), me),
  ].filter(([id, balance]) => balance !== 0 && (members.length === 0 || members.includes(id)))
  if (!period) {
    // The transactions were filtered, by a tag for example. Money that was sent belongs to no bill, so it is
    // unknown which of them it has settled.
    const balances = balancesIn(rows, me)
    return new Map(
      allTimeBalances.map(([id, open]) => [id, limitToOpen(balances.get(id) ?? 0, open)]),
    )
  }

  const isAllTime = period.from === -Infinity && period.to === Infinity
  if (isAllTime || allTimeBalances.length === 0) return new Map(allTimeBalances)

  const moves = new Map(allTimeBalances.map(([id]): [string | null, Move[]] => [id, []]))
  const since = findTransactions(caller, profile, { from: period.from })
  for (const row of inCurrency(readEntries(since), currency)) {
    for (const [id, amount] of owedFor(row, me)) {
      moves.get(id)?.push({ date: row.date, amount, isSent: row.type === 'SEND_MONEY' })
    }
  }
  return new Map(
    allTimeBalances.map(([id, balance]) => [
      id,
      openFromPeriod(moves.get(id) ?? [], balance, period),
    ]),
  )
}
