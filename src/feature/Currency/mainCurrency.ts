import { popularCurrenciesCode } from '@/core/constants'
import type { AccountProfileCurrency } from '@/core/types/accountProfile'
import { withMainCurrency } from '@/data/accountProfile/profileCurrencies'

/** On the device a new main currency starts the list anew: itself and the popular ones, in their order. */
export function currenciesOnDevice(mainCode: string) {
  const isPopular = popularCurrenciesCode.some((code) => code === mainCode)
  return withMainCurrency(
    mainCode,
    isPopular ? popularCurrenciesCode : [mainCode, ...popularCurrenciesCode],
  )
}

/** On the server the former main currency stays in use, like all the others. */
export const currenciesOnServer = (mainCode: string, present: AccountProfileCurrency[]) =>
  withMainCurrency(mainCode, [mainCode, ...present.map(({ code }) => code)])
