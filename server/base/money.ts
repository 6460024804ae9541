import { type Hundredths, sum, toAmount, toHundredths } from '../../src/core/money/hundredths.ts'
import { refuse } from './refusal.ts'

/** The app's own arithmetic, so that a record gives the same figures on both sides. */
export type Cents = Hundredths
export { sum, toAmount as toUnits }

/** Ten digits can be typed; what the calculator makes of them may have two more. */
const MOST_UNITS = 1e12

export function toCents(amount: number | null | undefined): Cents {
  const units = amount ?? 0
  return Math.abs(units) < MOST_UNITS ? toHundredths(units) : refuse('Bad request')
}

/** Splits an amount by weights; the last part with a weight takes what rounding leaves. */
export function divide(amount: Cents, weights: readonly number[]): Cents[] {
  const total = sum(weights)
  const parts = weights.map((weight) => (total ? Math.trunc((amount * weight) / total) : 0))
  const last = weights.findLastIndex((weight) => weight > 0)
  return parts.map((part, index) => (index === last ? part + amount - sum(parts) : part))
}
