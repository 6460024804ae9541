import { type Hundredths, splitByWeights, sumHundredths } from '../base/money.ts'
import type { Jar } from './jar.ts'

/** The part of an income that goes into one jar. */
export interface JarShare {
  type: string
  amount: Hundredths
}

/** Splits an income between the jars, according to their percentages. */
export function splitIncome(jars: readonly Jar[], income: Hundredths): JarShare[] {
  const parts = splitByWeights(
    income,
    jars.map((jar) => jar.percent),
  )
  return jars.map(({ type }, index) => ({ type, amount: parts[index] ?? 0 }))
}

/** Splits another amount in the same proportions as an existing split. */
export function scaleIncomeSplit(oldSplit: readonly JarShare[], newAmount: Hundredths): JarShare[] {
  const amounts = oldSplit.map((share) => share.amount)
  if (sumHundredths(amounts) === newAmount) return [...oldSplit]
  const parts = splitByWeights(newAmount, amounts)
  return oldSplit.map(({ type }, index) => ({ type, amount: parts[index] ?? 0 }))
}
