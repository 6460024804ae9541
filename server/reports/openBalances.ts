import type { Account } from '../accounts/account.ts'
import type { Hundredths } from '../base/money.ts'
import { isGroup } from '../profiles/profile.ts'
import { type Entry, readEntries } from '../transactions/entries.ts'
import { type Found, findTransactions } from '../transactions/find.ts'
import { inCurrency } from './amounts.ts'
import { balancesIn, owedFor } from './group.ts'
import { readSums } from './keptSums.ts'
import { type Move, openFromPeriod } from './openFromPeriod.ts'

/** The part of a balance that is open in all; nothing when that is owed the other way round. */
const withinOpen = (balance: Hundredths, open: Hundredths): Hundredths =>
  balance > 0 ? Math.max(0, Math.min(balance, open)) : Math.min(0, Math.max(balance, open))

/**
 * What each member of a group still owes the caller from the transactions that were found, which add up to `rows`;
 * below zero the caller owes the member. Of chosen members only their own debts count, and not what others owe
 * from the same bills.
 */
export function openBalances(
  caller: Account,
  found: Found,
  currency: string,
  rows: readonly Entry[],
): ReadonlyMap<string, Hundredths> {
  const { profile, period, members = [] } = found
  const me = caller._id
  // A period in which nothing happened leaves no debts.
  if (!isGroup(profile) || rows.length === 0) return new Map()

  const inAll = [
    ...balancesIn(readSums(findTransactions(caller, profile, {}), currency), me),
  ].filter(([id, balance]) => balance !== 0 && (members.length === 0 || members.includes(id)))
  if (!period) {
    // Only some transactions are meant, such as those with a tag: no payment belongs to them alone.
    const balances = balancesIn(rows, me)
    return new Map(inAll.map(([id, all]) => [id, withinOpen(balances.get(id) ?? 0, all)]))
  }

  const isAllTime = period.from === -Infinity && period.to === Infinity
  if (isAllTime || inAll.length === 0) return new Map(inAll)

  const moves = new Map(inAll.map(([id]): [string | null, Move[]] => [id, []]))
  const since = findTransactions(caller, profile, { from: period.from })
  for (const row of inCurrency(readEntries(since), currency)) {
    for (const [id, amount] of owedFor(row, me)) {
      moves.get(id)?.push({ date: row.date, amount, isSent: row.type === 'SEND_MONEY' })
    }
  }
  return new Map(inAll.map(([id, all]) => [id, openFromPeriod(moves.get(id) ?? [], all, period)]))
}
