import type { Hundredths } from './hundredths.ts'
import { round } from './round.ts'

/** Exchange rates by currency code, all relative to the same base currency. */
export type ExchangeRates = ReadonlyMap<string, number>

/** Converts an amount to another currency. Returns undefined if either currency has no rate. */
export function convertCurrency(
  amount: number,
  sourceCurrency: string,
  targetCurrency: string,
  rates: ExchangeRates,
  decimals = 2,
) {
  const sourceRate = rates.get(sourceCurrency)
  const targetRate = rates.get(targetCurrency)
  return sourceRate && targetRate ? round((amount * targetRate) / sourceRate, decimals) : undefined
}

/** Converts an amount in hundredths. If both currencies are the same, no exchange rate is needed. */
export const convertHundredths = (
  amount: Hundredths,
  sourceCurrency: string,
  targetCurrency: string,
  rates: ExchangeRates,
): Hundredths | undefined =>
  sourceCurrency === targetCurrency
    ? amount
    : convertCurrency(amount, sourceCurrency, targetCurrency, rates, 0)
