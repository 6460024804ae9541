import { LOCAL_CURRENCY_CODE, popularCurrenciesCode } from '@/core/constants/currencies'
import { type Language, toSupportedLanguage } from '@/core/constants/languages'
import TranslateService from '@/core/translation/TranslateService'
import type { AccountProfileCurrency } from '@/core/types/accountProfile'

/**
 * Converts currency codes to the currencies of a profile, without duplicates. `mainCurrencyCode` becomes the main
 * currency.
 */
export const toProfileCurrencies = (
  mainCurrencyCode: string | undefined,
  currencyCodes: readonly string[],
): AccountProfileCurrency[] =>
  [...new Set(currencyCodes)].map((code) => ({
    code,
    type: code === mainCurrencyCode ? 'DEFAULT' : 'SUB',
  }))

const LANGUAGE_CURRENCIES = { en: 'USD', vi: 'VND' } as const satisfies Record<Language, string>

/**
 * Returns the main currency for a new profile: the device's currency or, in a browser, the currency of the language.
 */
export const getNewProfileCurrencyCode = (): string =>
  LOCAL_CURRENCY_CODE ?? LANGUAGE_CURRENCIES[toSupportedLanguage(TranslateService.language())]

/** Returns the currencies of a new profile, the main one first. */
export function getNewProfileCurrencies() {
  const mainCode = getNewProfileCurrencyCode()
  return toProfileCurrencies(mainCode, [mainCode, ...popularCurrenciesCode])
}
