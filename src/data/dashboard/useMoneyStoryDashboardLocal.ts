import { ExchangeRateCollection } from '@/core/database/collections/ExchangeRateCollection'
import { useRealmQuery } from '@/core/database/RealmProvider'
import { useAppSelector } from '@/core/store/hooks'
import { getDefaultCurrency } from '@/core/store/selectors/accountProfile'
import { toRates } from '@/data/exchangeRate/rates'
import type { TimeRange } from './DashboardQueryKeys'
import { tellMoneyStory } from './moneyStory'
import { useTotalDashboardLocal } from './useTotalDashboardLocal'

/** Calculates the share of each category in the expenses and incomes of a period, for the profile on the device. */
export function useMoneyStoryDashboardLocal(range: TimeRange) {
  const currency = useAppSelector(getDefaultCurrency)?.code ?? ''
  const rates = toRates(useRealmQuery(ExchangeRateCollection))
  const { transactions } = useTotalDashboardLocal(range)
  return {
    EXPENSE: tellMoneyStory(transactions, 'EXPENSE', currency, rates),
    INCOME: tellMoneyStory(transactions, 'INCOME', currency, rates),
  }
}
