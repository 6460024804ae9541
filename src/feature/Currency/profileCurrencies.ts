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

/** Makes `mainCode` the main currency of a server profile, and keeps its other currencies. */
export const replaceMainCurrency = (mainCode: string, currencies: AccountProfileCurrency[]) =>
  toProfileCurrencies(mainCode, [mainCode, ...currencies.map(({ code }) => code)])
