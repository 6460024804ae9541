import type { AccountProfileCurrency } from '@/core/types/accountProfile'
import { popularCurrenciesCode } from '@/data/accountProfile/startCurrencies'

const withMain = (mainCode: string, codes: readonly string[]): AccountProfileCurrency[] =>
  [...new Set(codes)].map((code) => ({ code, type: code === mainCode ? 'DEFAULT' : 'SUB' }))

/** On the device a new main currency starts the list anew: itself and the popular ones, in their order. */
export function currenciesOnDevice(mainCode: string) {
  const isPopular = popularCurrenciesCode.some((code) => code === mainCode)
  return withMain(
    mainCode,
    isPopular ? popularCurrenciesCode : [mainCode, ...popularCurrenciesCode],
  )
}

/** On the server the former main currency stays in use, like all the others. */
export const currenciesOnServer = (mainCode: string, present: AccountProfileCurrency[] = []) =>
  withMain(mainCode, [mainCode, ...present.map(({ code }) => code)])
