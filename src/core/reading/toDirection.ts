/** What is unclear was spent: people pay more often than they are paid. */
const LEAST_FOR_INCOME = 0.8

/** Which way the money of a payment went, by how much speaks for money that came in. */
export const toDirection = (income: number): 'INCOME' | 'EXPENSE' =>
  income > LEAST_FOR_INCOME ? 'INCOME' : 'EXPENSE'

/** How sure that is, from a half to 1. */
export const sureOfDirection = (income: number): number =>
  1 / (1 + Math.exp(-Math.abs(income - LEAST_FOR_INCOME)))
