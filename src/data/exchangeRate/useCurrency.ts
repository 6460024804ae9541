import { popularCurrenciesCode } from '@/core/constants/currencies'
import { ExchangeRateCollection } from '@/core/database/collections/ExchangeRateCollection'
import { useRealmQuery } from '@/core/database/RealmProvider'
import { exchange } from '@/core/money/exchange'
import { formatDecimalMark, hasReachedMaxLength } from '@/core/money/typedAmount'
import { useAppSelector } from '@/core/store/hooks'
import { getDefaultCurrency } from '@/core/store/selectors/accountProfile'
import { getCurrencyByCode } from '@/core/utils/getCurrencyByCode'
import { LoggerService } from '@/core/utils/logger'
import { useMoneyFormat } from '@/core/utils/useMoneyFormat'
import { toRates } from './rates'

export interface Exchange {
  baseCurrency: string
  targetCurrency: string
  amount: number
  /** For the exchange-rate calculator: five decimals in place of two. */
  isExchangeRate?: boolean
}

/**
 * All that a screen needs to show money and to convert it. It reads nothing but what is on the device,
 * and draws its owner again only when the language, the main currency or the rates change.
 */
export function useCurrency() {
  const rates = toRates(useRealmQuery(ExchangeRateCollection))
  const defaultCurrency = useAppSelector(getDefaultCurrency)

  /** -1 when one of the two has no rate. */
  function exchangeCurrency({ baseCurrency, targetCurrency, amount, isExchangeRate }: Exchange) {
    const decimals = isExchangeRate ? 5 : 2
    const converted = exchange(amount, baseCurrency, targetCurrency, rates, decimals)
    if (converted !== undefined) return converted
    LoggerService({
      funcName: 'useCurrency.exchangeCurrency',
      text: `No rate from ${baseCurrency} to ${targetCurrency}`,
    })
    return -1
  }

  return {
    ...useMoneyFormat(),
    defaultCurrency,
    exchangeCurrency,
    isExchangeRateReady: rates.size > 0,
    getCurrencyByCode,
    popularCurrenciesCode,
    formatDecimalMark,
    hasReachedMaxLength,
  }
}
