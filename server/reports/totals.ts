/*
 * Calculates the totals of one member. Groups take their spending from groupSums, other profiles
 * from a plain sum of the expenses, while debts come only from the balances passed in.
 */
import { type Hundredths, toAmount } from '../base/money.ts'
import { isGroup, type Profile } from '../profiles/profile.ts'
import type { Entry } from '../transactions/entries.ts'
import { ofType, total } from './amounts.ts'
import { groupSums, totalsOfBalances } from './group.ts'

/** Returns the totals of entries for one member of the profile. All entries must be in one currency. */
export function totalsOf(
  profile: Profile,
  entries: readonly Entry[],
  me: string,
  balances: ReadonlyMap<string, Hundredths> = new Map(),
) {
  // Other profiles pass an empty list, so entries of theirs cannot add to the amounts paid or sent
  // between members.
  const group = groupSums(isGroup(profile) ? entries : [], me).totals
  const { debt, receivable } = totalsOfBalances(balances)
  const expense = isGroup(profile) ? group.expense : total(ofType(entries, 'EXPENSE'))
  return {
    totalIncome: toAmount(total(ofType(entries, 'INCOME'))),
    totalExpense: toAmount(expense),
    totalDebt: toAmount(debt),
    totalReceivable: toAmount(receivable),
    totalPaidBy: toAmount(group.paidBy),
    totalPaidFor: toAmount(group.paidFor),
    totalSend: toAmount(group.send),
    totalReceived: toAmount(group.received),
  }
}
