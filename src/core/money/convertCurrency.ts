import type { Hundredths } from './hundredths.ts'
import { round } from './round.ts'

/** Exchange rates by currency code, all relative to the same base currency. */
export type ExchangeRates = ReadonlyMap<string, number>

/** Converts an amount to another currency. Returns undefined if either currency has no rate. */
export function convertCurrency(
  amount: number,
  sourceCode: string,
  targetCode: string,
  rates: ExchangeRates,
  decimals = 2,
) {
  const sourceRate = rates.get(sourceCode)
  const targetRate = rates.get(targetCode)
  return sourceRate && targetRate ? round((amount * targetRate) / sourceRate, decimals) : undefined
}

/** Converts an amount in hundredths. If both currencies are the same, no exchange rate is needed. */
export const convertHundredths = (
  amount: Hundredths,
  sourceCode: string,
  targetCode: string,
  rates: ExchangeRates,
): Hundredths | undefined =>
  sourceCode === targetCode ? amount : convertCurrency(amount, sourceCode, targetCode, rates, 0)
