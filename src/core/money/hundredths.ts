import { round } from './round.ts'

/** An amount in whole hundredths of its currency, so that sums and comparisons are exact. */
export type Hundredths = number

export const toHundredths = (amount: number | string): Hundredths => round(Number(amount) * 100, 0)

export const toAmount = (hundredths: Hundredths) => hundredths / 100

export const sumHundredths = (amounts: readonly Hundredths[]) =>
  amounts.reduce((total, amount) => total + amount, 0)
