import type { Hundredths } from './hundredths.ts'
import { round } from './round.ts'

/** Exchange rates by currency code, all relative to the same base currency. */
export type ExchangeRates = ReadonlyMap<string, number>

/** Converts an amount to another currency. Returns undefined if either currency has no rate. */
export function convertCurrency(
  amount: number,
  from: string,
  to: string,
  rates: ExchangeRates,
  decimals = 2,
) {
  const sourceRate = rates.get(from)
  const targetRate = rates.get(to)
  return sourceRate && targetRate ? round((amount * targetRate) / sourceRate, decimals) : undefined
}

/** Converts an amount in hundredths. Needs no exchange rate if both currencies are the same. */
export const convertHundredths = (
  amount: Hundredths,
  from: string,
  to: string,
  rates: ExchangeRates,
): Hundredths | undefined => (from === to ? amount : convertCurrency(amount, from, to, rates, 0))
