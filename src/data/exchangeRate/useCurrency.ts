import { popularCurrenciesCode } from '@/core/constants/currencies'
import { ExchangeRateCollection } from '@/core/database/collections/ExchangeRateCollection'
import { useRealmQuery } from '@/core/database/RealmProvider'
import { convertCurrency } from '@/core/money/convertCurrency'
import { formatDecimalMark, hasReachedMaxLength } from '@/core/money/typedAmount'
import { useAppSelector } from '@/core/store/hooks'
import { getDefaultCurrency } from '@/core/store/selectors/accountProfile'
import { getCurrencyByCode } from '@/core/utils/getCurrencyByCode'
import { LoggerService } from '@/core/utils/logger'
import { useMoneyFormat } from '@/core/utils/useMoneyFormat'
import { toExchangeRates } from './exchangeRates'

export interface CurrencyConversion {
  baseCurrency: string
  targetCurrency: string
  amount: number
  /** Rounds to five decimals instead of two, for the exchange rate calculator. */
  isExchangeRate?: boolean
}

/**
 * Returns functions that format and convert amounts of money with the exchange rates on the device. Re-renders when the
 * language, the main currency or the exchange rates change.
 */
export function useCurrency() {
  const rates = toExchangeRates(useRealmQuery(ExchangeRateCollection))
  const defaultCurrency = useAppSelector(getDefaultCurrency)

  /** Returns -1 if one of the currencies has no exchange rate. */
  function exchangeCurrency({
    baseCurrency,
    targetCurrency,
    amount,
    isExchangeRate,
  }: CurrencyConversion) {
    const decimals = isExchangeRate ? 5 : 2
    const converted = convertCurrency(amount, baseCurrency, targetCurrency, rates, decimals)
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
