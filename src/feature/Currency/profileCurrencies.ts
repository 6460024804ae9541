import { popularCurrenciesCode } from '@/core/constants'
import type { AccountProfileCurrency } from '@/core/types/accountProfile'
import { toProfileCurrencies } from '@/data/accountProfile/profileCurrencies'

/** Returns the currencies of a local profile: the main currency and the popular ones. */
export function listMainAndPopularCurrencies(mainCode: string) {
  const isPopular = popularCurrenciesCode.some((code) => code === mainCode)
  return toProfileCurrencies(
    mainCode,
    isPopular ? popularCurrenciesCode : [mainCode, ...popularCurrenciesCode],
  )
}

/** Returns the currencies of a server profile with a new main one. All others stay in use. */
export const replaceMainCurrency = (mainCode: string, currencies: AccountProfileCurrency[]) =>
  toProfileCurrencies(mainCode, [mainCode, ...currencies.map(({ code }) => code)])
