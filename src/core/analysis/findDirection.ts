import { analyzeText } from './analyzeText.ts'
import { getDirection } from './getDirection.ts'

/**
 * Returns the income score of the largest amount in a text. The score is positive for income and negative for an
 * expense.
 */
function getIncomeScore(text: string): number {
  const { prices, incomeScore } = analyzeText(text)
  const largest = Math.max(...prices.map(({ value }) => value))
  return prices.find(({ value }) => value === largest)?.incomeScore ?? incomeScore
}

export const findDirection = (text: string) => getDirection(getIncomeScore(text))

/**
 * The minimum score of a text that is clearly income. "Tip 2" has a lower score, because a tip can be income or an
 * expense.
 */
const MIN_CLEAR_SCORE = 2
/**
 * A text is clearly an expense only if it contains one of these verbs. "Mom 30" contains none, so it can also mean
 * money from mom.
 */
const EXPENSE_VERB = /(?<!\p{L})(bought|paid|spent|mua|trả|chi|tiêu)(?!\p{L})/iu

/** Returns whether a text is income or an expense. Returns undefined if it could be either. */
export function findClearDirection(text: string): 'INCOME' | 'EXPENSE' | undefined {
  const score = getIncomeScore(text)
  if (score > MIN_CLEAR_SCORE) return 'INCOME'
  return score < -MIN_CLEAR_SCORE && EXPENSE_VERB.test(text) ? 'EXPENSE' : undefined
}
