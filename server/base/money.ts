import { refuse } from './refusal.ts'

/** Money in whole hundredths of its currency: sums and shares are exact. */
export type Cents = number

/** Ten digits can be typed; what the calculator makes of them may have two more. */
const MOST_UNITS = 1e12

export function toCents(amount: number | null | undefined): Cents {
  const units = amount ?? 0
  return Math.abs(units) < MOST_UNITS ? Math.round(units * 100) : refuse('Bad request')
}

export const toUnits = (cents: Cents) => cents / 100

export const sum = (amounts: readonly Cents[]) => amounts.reduce((total, next) => total + next, 0)

/** Splits an amount by weights; the last part with a weight takes what rounding leaves. */
export function divide(amount: Cents, weights: readonly number[]): Cents[] {
  const total = sum(weights)
  const parts = weights.map((weight) => (total ? Math.trunc((amount * weight) / total) : 0))
  const last = weights.findLastIndex((weight) => weight > 0)
  return parts.map((part, index) => (index === last ? part + amount - sum(parts) : part))
}
