import type { Input } from '../base/schemaTypes.ts'
import { readCurrency } from '../currencies/rates.ts'
import type { ProfileCurrency } from './profile.ts'

/** A profile's currencies, each once and exactly one of them the main one. */
export function readCurrencies(
  given: (Input<'CurrencyInput'> | null)[] | null | undefined,
): ProfileCurrency[] {
  const main = given?.find((currency) => currency?.type === 'DEFAULT') ?? given?.[0]
  const mainCode = readCurrency(main?.code ?? 'USD')
  const codes = new Set((given ?? []).map((currency) => readCurrency(currency?.code ?? '')))
  codes.add(mainCode)
  return [...codes].map((code) => ({ code, type: code === mainCode ? 'DEFAULT' : 'SUB' }))
}
