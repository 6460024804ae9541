import { divide, type Hundredths, sum } from '../base/money.ts'
import type { Jar } from './jar.ts'

/** What one income puts into one jar. */
export interface JarShare {
  type: string
  amount: Hundredths
}

/** Shares an income out by the jars' percentages. */
export function splitIncome(jars: readonly Jar[], income: Hundredths): JarShare[] {
  const parts = divide(
    income,
    jars.map((jar) => jar.percent),
  )
  return jars.map(({ type }, index) => ({ type, amount: parts[index] ?? 0 }))
}

/** Keeps the proportions of a split that was made for another amount. */
export function fitSplit(split: readonly JarShare[], income: Hundredths): JarShare[] {
  const amounts = split.map((share) => share.amount)
  if (sum(amounts) === income) return [...split]
  const parts = divide(income, amounts)
  return split.map(({ type }, index) => ({ type, amount: parts[index] ?? 0 }))
}
