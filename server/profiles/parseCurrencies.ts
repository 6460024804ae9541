import type { Input } from '../base/schemaTypes.ts'
import { parseCurrencyCode } from '../currencies/exchangeRates.ts'
import type { ProfileCurrency } from './profile.ts'

/** Validates the currencies of a profile. Removes duplicates, and makes exactly one of them the main currency. */
export function parseCurrencies(
  inputs: (Input<'CurrencyInput'> | null)[] | null | undefined,
): ProfileCurrency[] {
  const main = inputs?.find((currency) => currency?.type === 'DEFAULT') ?? inputs?.[0]
  const mainCode = parseCurrencyCode(main?.code ?? 'USD')
  const codes = new Set((inputs ?? []).map((currency) => parseCurrencyCode(currency?.code ?? '')))
  codes.add(mainCode)
  return [...codes].map((code) => ({ code, type: code === mainCode ? 'DEFAULT' : 'SUB' }))
}
