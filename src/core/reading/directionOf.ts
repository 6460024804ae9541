import { readMessage } from './readMessage.ts'
import { toDirection } from './toDirection.ts'

/** How much speaks for money that came in, by the largest amount of a text. */
function weighIncome(text: string): number {
  const { prices, income } = readMessage(text)
  const largest = Math.max(...prices.map(({ value }) => value))
  return prices.find(({ value }) => value === largest)?.income ?? income
}

export const directionOf = (text: string) => toDirection(weighIncome(text))

/** "Tip 2" may come in as well as go out: the message of which it is a part tells. */
const CLEAR = 2
/** "Bought coffee" leaves nothing else to ask, but "mom 30" does. */
const DEED = /(?<!\p{L})(bought|paid|spent|mua|trả|chi|tiêu)(?!\p{L})/iu

/** Which way the money went, if the words leave no doubt. */
export function findClearDirection(text: string): 'INCOME' | 'EXPENSE' | undefined {
  const income = weighIncome(text)
  if (income > CLEAR) return 'INCOME'
  return income < -CLEAR && DEED.test(text) ? 'EXPENSE' : undefined
}
