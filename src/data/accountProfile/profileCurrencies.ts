import { LOCAL_CURRENCY_CODE, popularCurrenciesCode } from '@/core/constants/currencies'
import type { AccountProfileCurrency } from '@/core/types/accountProfile'

/** The codes as a profile keeps them: each once, and one of them the main one. */
export const withMainCurrency = (
  mainCode: string | undefined,
  codes: readonly string[],
): AccountProfileCurrency[] =>
  [...new Set(codes)].map((code) => ({ code, type: code === mainCode ? 'DEFAULT' : 'SUB' }))

/** A new profile's currencies: the device's own is the main one. A browser knows none. */
export function startCurrencies() {
  const mainCode = LOCAL_CURRENCY_CODE ?? popularCurrenciesCode[0]
  return withMainCurrency(mainCode, [mainCode, ...popularCurrenciesCode])
}
