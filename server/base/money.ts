import { type Hundredths, sum, toAmount, toHundredths } from '../../src/core/money/hundredths.ts'
import { MOST_MONEY } from '../../src/core/money/mostMoney.ts'
import { refuse } from './refusal.ts'

/** The app's own arithmetic, so that a record gives the same figures on both sides. */
export { type Hundredths, sum, toAmount }

export const readMoney = (amount: number | null | undefined): Hundredths =>
  Math.abs(amount ?? 0) < MOST_MONEY ? toHundredths(amount ?? 0) : refuse('Bad request')

/** Splits an amount by weights; the last part with a weight takes what rounding leaves. */
export function divide(amount: Hundredths, weights: readonly number[]): Hundredths[] {
  const total = sum(weights)
  const parts = weights.map((weight) => (total ? Math.trunc((amount * weight) / total) : 0))
  const last = weights.findLastIndex((weight) => weight > 0)
  return parts.map((part, index) => (index === last ? part + amount - sum(parts) : part))
}
