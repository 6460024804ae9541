import type { Hundredths } from './hundredths.ts'
import { round } from './round.ts'

/** What a unit of some common currency costs in each currency: only their ratios matter. */
export type Rates = ReadonlyMap<string, number>

/** An amount in another currency, or nothing when one of the two has no rate. */
export function exchange(amount: number, from: string, to: string, rates: Rates, decimals = 2) {
  const base = rates.get(from)
  const target = rates.get(to)
  return base && target ? round((amount * target) / base, decimals) : undefined
}

/**
 * What an amount counts in a sum: one in the wanted currency needs no rate, and one without a rate is
 * no money.
 */
export const convert = (
  amount: Hundredths,
  from: string,
  to: string,
  rates: Rates,
): Hundredths | undefined => (from === to ? amount : exchange(amount, from, to, rates, 0))
