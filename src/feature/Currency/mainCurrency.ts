import { popularCurrenciesCode } from '@/core/constants'
import type { AccountProfileCurrency } from '@/core/types/accountProfile'
import { withMainCurrency } from '@/data/accountProfile/profileCurrencies'

/** Returns the currencies of a local profile: the main currency and the popular ones. */
export function currenciesOnDevice(mainCode: string) {
  const isPopular = popularCurrenciesCode.some((code) => code === mainCode)
  return withMainCurrency(
    mainCode,
    isPopular ? popularCurrenciesCode : [mainCode, ...popularCurrenciesCode],
  )
}

/** Returns the currencies of a server profile with a new main one. All others stay in use. */
export const currenciesOnServer = (mainCode: string, currencies: AccountProfileCurrency[]) =>
  withMainCurrency(mainCode, [mainCode, ...currencies.map(({ code }) => code)])
