/*
 * Turns transactions into one total and a rounded percentage per category, all in one currency.
 * Rows of the requested type are converted and added up in a map by category, and the total and
 * the shares are then both derived from that map.
 */
import { convertHundredths, type ExchangeRates } from '@/core/money/convertCurrency'
import { type Hundredths, sumHundredths, toAmount, toHundredths } from '@/core/money/hundredths'
import { round } from '@/core/money/round'
import type { Transaction } from '@/core/types/transaction'
import { LoggerService } from '@/core/utils/logger'

type StoryType = 'EXPENSE' | 'INCOME'

/**
 * Calculates the total expenses or incomes, and the share of each category. The most recently used category comes
 * first. Amounts without an exchange rate count as 0.
 */
export function calculateCategoryShares(
  transactions: readonly Pick<Transaction, 'type' | 'amount' | 'currency' | 'category'>[],
  type: StoryType,
  targetCurrency: string,
  exchangeRates: ExchangeRates,
) {
  // A map keeps the position of a key when its value changes, so categories stay in the order of
  // their first row. The newest transactions must therefore come first in the input.
  const amounts = new Map<string, Hundredths>()
  for (const row of transactions) {
    if (row.type !== type) continue
    const amount = convertHundredths(
      toHundredths(row.amount),
      row.currency,
      targetCurrency,
      exchangeRates,
    )
    if (amount === undefined) {
      LoggerService({
        funcName: 'useDashboardAPI.getMoneyStoryDashboardLocal',
        text: `No rate from ${row.currency} to ${targetCurrency}`,
      })
    }
    amounts.set(row.category, (amounts.get(row.category) ?? 0) + (amount ?? 0))
  }
  // Without rows the total is 0, but the filter then leaves no category to divide by it. Each
  // share is rounded separately, so three equal categories get 33 each, which adds up to 99.
  const total = sumHundredths([...amounts.values()])
  return {
    total: { amount: toAmount(total) },
    amountPercentsByCategory: [...amounts]
      .filter(([, amount]) => amount > 0)
      .map(([category, amount]) => ({ category, percent: round((amount * 100) / total, 0) })),
  }
}
