import { createJudge } from './createJudge.ts'
import { featuresOfSentence } from './sentenceFeatures.ts'
import { SENTENCE_KINDS, SENTENCE_WEIGHTS } from './sentenceWeights.ts'

export type SentenceKind = (typeof SENTENCE_KINDS)[number]

const judge = createJudge(SENTENCE_KINDS, SENTENCE_WEIGHTS)

/**
 * How likely a sentence is of each kind, from 0 to 1, by what people's messages have taught. `marked` has
 * every amount as "$" and digits.
 */
export const judgeSentence = (marked: string) => judge(featuresOfSentence(marked))

/** How much speaks for money that came in: nothing at 0, and less than nothing for money that went out. */
function weighIncome(marked: string): number {
  const { ADD_INCOME, ADD_EXPENSE } = judgeSentence(marked)
  return Math.log(ADD_INCOME / ADD_EXPENSE)
}

/** What is unclear was spent: people pay more often than they are paid. */
const LEAST_FOR_INCOME = 0.7

/**
 * Which way the money of a payment went. `whole` is the message that tells of it among others. It settles
 * what a part leaves open, "refund 12 from the shop and 8 from the bank", and counts only half: of "got
 * paid 900, rent 600" each goes its own way.
 */
export const judgeDirection = (marked: string, whole = marked): 'INCOME' | 'EXPENSE' =>
  weighIncome(marked) + weighIncome(whole) / 2 > LEAST_FOR_INCOME ? 'INCOME' : 'EXPENSE'

/** "Tip 2" may come in as well as go out: the message of which it is a part tells. */
const EARNED = 2
/** "Bought coffee" leaves nothing else to ask, but "mom" does. */
const SPENT = -5.5

/** Which way the money went, if the words leave no doubt. */
export function findClearDirection(marked: string): 'INCOME' | 'EXPENSE' | undefined {
  const income = weighIncome(marked)
  if (income > EARNED) return 'INCOME'
  return income < SPENT ? 'EXPENSE' : undefined
}
