import type { Account } from '../accounts/account.ts'
import type { Hundredths } from '../base/money.ts'
import { isGroupProfile } from '../profiles/profile.ts'
import { type Entry, readTransactionAmounts } from '../transactions/entries.ts'
import {
  selectTransactions,
  type TransactionSelection,
} from '../transactions/selectTransactions.ts'
import { type BalanceChange, calculateOpenAmount } from './calculateOpenAmount.ts'
import { convertEntriesToCurrency } from './convertEntriesToCurrency.ts'
import { calculateMemberBalances, getOwedAmounts } from './groupBalances.ts'
import { readCombinedEntries } from './storedSums.ts'

/** Limits a balance to the amount that is still open. Returns 0 if the two amounts have different signs. */
const limitToOpen = (balance: Hundredths, open: Hundredths): Hundredths =>
  balance > 0 ? Math.max(0, Math.min(balance, open)) : Math.min(0, Math.max(balance, open))

/**
 * Returns how much each member of a group still owes the user for the selected transactions. Negative amounts
 * are owed by the user. If the transactions are filtered by member, other members are left out.
 */
export function calculateOpenBalances(
  caller: Account,
  selection: TransactionSelection,
  currency: string,
  entries: readonly Entry[],
): ReadonlyMap<string, Hundredths> {
  const { profile, period, members = [] } = selection
  const me = caller._id
  // A period without transactions has no debts.
  if (!isGroupProfile(profile) || entries.length === 0) return new Map()

  const allTimeBalances = [
    ...calculateMemberBalances(
      readCombinedEntries(selectTransactions(caller, profile, {}), currency),
      me,
    ),
  ].filter(([id, balance]) => balance !== 0 && (members.length === 0 || members.includes(id)))
  if (!period) {
    // With a filter by tag, for example, it is unknown which bills the members have already paid back, because
    // sent money does not refer to a bill. Limit each balance to the total open amount.
    const balances = calculateMemberBalances(entries, me)
    return new Map(
      allTimeBalances.map(([id, open]) => [id, limitToOpen(balances.get(id) ?? 0, open)]),
    )
  }

  const isAllTime = period.from === -Infinity && period.to === Infinity
  if (isAllTime || allTimeBalances.length === 0) return new Map(allTimeBalances)

  const changes = new Map(allTimeBalances.map(([id]): [string | null, BalanceChange[]] => [id, []]))
  const since = selectTransactions(caller, profile, { from: period.from })
  for (const entry of convertEntriesToCurrency(readTransactionAmounts(since), currency)) {
    for (const [id, amount] of getOwedAmounts(entry, me)) {
      changes.get(id)?.push({ date: entry.date, amount, isSent: entry.type === 'SEND_MONEY' })
    }
  }
  return new Map(
    allTimeBalances.map(([id, balance]) => [
      id,
      calculateOpenAmount(changes.get(id) ?? [], balance, period),
    ]),
  )
}
