/** The minimum income score of an income. It is above 0, because expenses are more common. */
const MIN_INCOME_SCORE = 0.8

/** Returns the type of a payment, given its income score. */
export const toDirection = (income: number): 'INCOME' | 'EXPENSE' =>
  income > MIN_INCOME_SCORE ? 'INCOME' : 'EXPENSE'

/** Returns the probability of that type, from 0.5 to 1. */
export const sureOfDirection = (income: number): number =>
  1 / (1 + Math.exp(-Math.abs(income - MIN_INCOME_SCORE)))
