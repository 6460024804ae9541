/** The income score from which a payment counts as income. It is above 0, because expenses are more common. */
const MIN_INCOME_SCORE = 0.5

/** Returns whether a payment with this score is income or an expense. */
export const getDirection = (incomeScore: number): 'INCOME' | 'EXPENSE' =>
  incomeScore > MIN_INCOME_SCORE ? 'INCOME' : 'EXPENSE'

/** Returns the probability that `getDirection` is right. It is between 0.5 and 1. */
export const getDirectionConfidence = (incomeScore: number): number =>
  1 / (1 + Math.exp(-Math.abs(incomeScore - MIN_INCOME_SCORE)))
