/*
 * Brings together the period's transactions, the stored exchange rates and the default currency,
 * and works out the shares for expenses and incomes separately. No request is sent from here.
 */
import { ExchangeRateCollection } from '@/core/database/collections/ExchangeRateCollection'
import { useRealmQuery } from '@/core/database/RealmProvider'
import { useAppSelector } from '@/core/store/hooks'
import { getDefaultCurrency } from '@/core/store/selectors/accountProfile'
import { toExchangeRates } from '@/data/exchangeRate/exchangeRates'
import { calculateCategoryShares } from './calculateCategoryShares'
import type { TimeRange } from './DashboardQueryKeys'
import { useLocalTotals } from './useLocalTotals'

/** Calculates each category's share of the expenses and incomes in a period, using the records on the device. */
export function useLocalCategoryShares(timeRange: TimeRange) {
  const currency = useAppSelector(getDefaultCurrency)?.code ?? ''
  // The map is cached by the array of records, so it stays the same object as long as the query
  // returns the same array.
  const rates = toExchangeRates(useRealmQuery(ExchangeRateCollection))
  // Both calculations below share this one list, so they cover the same transactions.
  const { transactions } = useLocalTotals(timeRange)
  return {
    EXPENSE: calculateCategoryShares(transactions, 'EXPENSE', currency, rates),
    INCOME: calculateCategoryShares(transactions, 'INCOME', currency, rates),
  }
}
