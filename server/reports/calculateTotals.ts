/*
 * Builds the figures above a transaction list by joining two sources. Incomes and expenses are
 * summed from the entries, while debt and receivable come only from `balances`, which the caller
 * must have worked out beforehand.
 */
import { type Hundredths, toAmount } from '../base/money.ts'
import { isGroupProfile, type Profile } from '../profiles/profile.ts'
import type { Entry } from '../transactions/entries.ts'
import { filterByType, sumEntries } from './convertEntriesToCurrency.ts'
import { sumBalances, sumGroupEntries } from './groupBalances.ts'

/**
 * Calculates the totals that one member sees above a list of transactions. All entries must have the same currency.
 */
export function calculateTotals(
  profile: Profile,
  entries: readonly Entry[],
  me: string,
  balances: ReadonlyMap<string, Hundredths> = new Map(),
) {
  // For a profile that is no group, an empty list makes all four member totals zero.
  const group = sumGroupEntries(isGroupProfile(profile) ? entries : [], me).totals
  const { debt, receivable } = sumBalances(balances)
  // In a group, the expense is the member's own share of the bills.
  const expense = isGroupProfile(profile)
    ? group.expense
    : sumEntries(filterByType(entries, 'EXPENSE'))
  return {
    totalIncome: toAmount(sumEntries(filterByType(entries, 'INCOME'))),
    totalExpense: toAmount(expense),
    totalDebt: toAmount(debt),
    totalReceivable: toAmount(receivable),
    totalPaidBy: toAmount(group.paidBy),
    totalPaidFor: toAmount(group.paidFor),
    totalSend: toAmount(group.send),
    totalReceived: toAmount(group.received),
  }
}
