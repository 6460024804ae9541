import { CURRENCIES } from '@/core/constants/currencies'
import { LoggerService } from './logger'

/** The currency's name and flag. One that the table lacks is shown as its first entry. */
export function getCurrencyByCode(code: string) {
  const currency = CURRENCIES.find((known) => known.code === code)
  if (currency) return currency
  LoggerService({
    // Logs are searched by this name.
    funcName: 'useCurrency.getCurrencyByCode',
    text: `Can't find currency by ${code}`,
    type: 'warn',
  })
  return CURRENCIES[0]
}
