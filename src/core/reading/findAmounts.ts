import { createJudge } from './createJudge.ts'
import { findNumbers } from './findNumbers.ts'
import { featuresOfNumber, orderOf } from './numberFeatures.ts'
import { NUMBER_KINDS, NUMBER_WEIGHTS } from './numberWeights.ts'
import { LEADS } from './numberWords.ts'
import { MAX_DIGITS } from './numerals.ts'
import { Pieces } from './pieces.ts'
import { isJoint } from './scaledAmounts.ts'

/** An amount of money that stands in a text, from the character `start` to the one before `end`. */
export interface MoneyToken {
  type: 'MONEY'
  value: number
  /** What is written: of "4 balls at 2.50 each" the value is 10. */
  price: number
  start: number
  end: number
  /** What the currency beside it may be, the usual one first. */
  currencies?: readonly string[]
}

/** Of "4 balls at 2.50 each" the four count, and each costs 2.50. */
const judgeNumber = createJudge(NUMBER_KINDS, NUMBER_WEIGHTS)

/** So likely a number must be money. */
const LIKELY = 0.5

/** Nobody buys more of a thing and names the price of one. */
const MOST = 60

/** What leads to a price goes with it, and so does the lower end of "50-60k". */
function includeLead(pieces: Pieces, from: number, behind: number): number {
  let start = from
  while (start > behind && LEADS.has(pieces.at(start - 1).text)) start--
  const isRange = start === from - 1 && start > behind && isJoint(pieces, start)
  return isRange && pieces.at(start - 1).kind === 'number' ? start - 1 : start
}

/**
 * The amounts of money in a text, as people write and say them in English and Vietnamese. Dates, times,
 * periods, phone numbers and whatever is counted are none.
 */
export function findAmounts(text: string): MoneyToken[] {
  const pieces = new Pieces(text)
  const numbers = findNumbers(pieces)
  const judged = numbers.map((number, index) => ({
    ...number,
    ...judgeNumber(featuresOfNumber(numbers, index, pieces)),
  }))
  const counts = judged.filter(({ value, none, count }) => {
    const canCount = Number.isInteger(value) && value > 1 && value <= MOST
    return canCount && none + count > LIKELY
  })
  const counted = counts.sort((one, other) => other.count - one.count)[0]

  function countOf({ price, each }: (typeof judged)[number]): number {
    return (each > price && counted?.value) || 1
  }

  // "Flights 264 hotel 310 transfer 22": what most of a list are, all of them are.
  const [first] = numbers
  const isMarked = first !== undefined && /^(,|\+|&|and|và|va)$/.test(pieces.at(first.next).text)
  const isList = (numbers.length > 2 || isMarked) && orderOf(numbers, pieces) !== 'among things'
  const prices = judged.filter(({ price }) => price > LIKELY)
  const least = isList && prices.length * 2 >= numbers.length ? LIKELY / 3 : LIKELY

  let behind = 0
  return judged
    .filter(({ price, each }) => price + each > least)
    .map((number) => {
      const from = includeLead(pieces, number.at, behind)
      // "50 for lunch"
      const isFollowed = from === 0 && LEADS.has(pieces.at(number.next).text)
      behind = isFollowed ? number.next + 1 : number.next
      return {
        type: 'MONEY',
        value: Number((countOf(number) * number.value).toPrecision(MAX_DIGITS)),
        price: Number(number.value.toPrecision(MAX_DIGITS)),
        start: pieces.at(from).start,
        end: pieces.at(behind - 1).end,
        ...(number.currencies && { currencies: number.currencies }),
      }
    })
}
