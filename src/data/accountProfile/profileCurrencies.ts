import { LOCAL_CURRENCY_CODE, popularCurrenciesCode } from '@/core/constants/currencies'
import { type Language, toLanguage } from '@/core/constants/languages'
import TranslateService from '@/core/translation/TranslateService'
import type { AccountProfileCurrency } from '@/core/types/accountProfile'

/** The codes as a profile keeps them: each once, and one of them the main one. */
export const withMainCurrency = (
  mainCode: string | undefined,
  codes: readonly string[],
): AccountProfileCurrency[] =>
  [...new Set(codes)].map((code) => ({ code, type: code === mainCode ? 'DEFAULT' : 'SUB' }))

const CODES = { en: 'USD', vi: 'VND' } as const satisfies Record<Language, string>

/** The currency to begin with: the device's own. A browser knows none, and there the language tells it. */
export const startCurrencyCode = (): string =>
  LOCAL_CURRENCY_CODE ?? CODES[toLanguage(TranslateService.language())]

/** A new profile's currencies, of which the one to begin with is the main one. */
export function startCurrencies() {
  const mainCode = startCurrencyCode()
  return withMainCurrency(mainCode, [mainCode, ...popularCurrenciesCode])
}
