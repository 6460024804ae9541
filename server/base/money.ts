import {
  type Hundredths,
  sumHundredths,
  toAmount,
  toHundredths,
} from '../../src/core/money/hundredths.ts'
import { MAX_AMOUNT } from '../../src/core/money/maxAmount.ts'
import { refuse } from './refusal.ts'

/** The app uses the same functions, so that it calculates the same amounts as the server. */
export { type Hundredths, sumHundredths, toAmount, toHundredths }

/** Converts a decimal amount such as 12.5 to hundredths (1250). Refuses amounts that are too large. */
export const parseMoney = (amount: number | null | undefined): Hundredths =>
  Math.abs(amount ?? 0) < MAX_AMOUNT ? toHundredths(amount ?? 0) : refuse('Bad request')

/** Splits an amount in proportion to the weights. For example, 100 split by [1, 1, 1] is [33, 33, 34]. */
export function splitByWeights(amount: Hundredths, weights: readonly number[]): Hundredths[] {
  const total = sumHundredths(weights)
  const parts = weights.map((weight) => (total ? Math.trunc((amount * weight) / total) : 0))
  const last = weights.findLastIndex((weight) => weight > 0)
  return parts.map((part, index) => (index === last ? part + amount - sumHundredths(parts) : part))
}
