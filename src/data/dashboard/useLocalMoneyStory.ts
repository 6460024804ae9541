import { ExchangeRateCollection } from '@/core/database/collections/ExchangeRateCollection'
import { useRealmQuery } from '@/core/database/RealmProvider'
import { useAppSelector } from '@/core/store/hooks'
import { getDefaultCurrency } from '@/core/store/selectors/accountProfile'
import { toExchangeRates } from '@/data/exchangeRate/exchangeRates'
import { calculateMoneyStory } from './calculateMoneyStory'
import type { TimeRange } from './DashboardQueryKeys'
import { useLocalTotals } from './useLocalTotals'

/** Calculates the share of each category in the expenses and incomes of a period, for the profile on the device. */
export function useLocalMoneyStory(range: TimeRange) {
  const currency = useAppSelector(getDefaultCurrency)?.code ?? ''
  const rates = toExchangeRates(useRealmQuery(ExchangeRateCollection))
  const { transactions } = useLocalTotals(range)
  return {
    EXPENSE: calculateMoneyStory(transactions, 'EXPENSE', currency, rates),
    INCOME: calculateMoneyStory(transactions, 'INCOME', currency, rates),
  }
}
