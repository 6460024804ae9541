import { CURRENCIES } from '@/core/constants/currencies'
import { LoggerService } from './logger'

/** Returns the currency with the given code, or the first currency if the code is unknown. */
export function getCurrencyByCode(code: string) {
  const currency = CURRENCIES.find((entry) => entry.code === code)
  if (currency) return currency
  LoggerService({
    // Keep this old name, because existing log searches use it.
    funcName: 'useCurrency.getCurrencyByCode',
    text: `Can't find currency by ${code}`,
    type: 'warn',
  })
  return CURRENCIES[0]
}
