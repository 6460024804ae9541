import type { NumberInText } from './numberInText.ts'
import type { Pieces } from './pieces.ts'
import { endsClause } from './scaledAmounts.ts'

/** Like a comma these part "2 shirts 40" from what is beside it. */
const JOINTS = /^(and|n|then|plus|later|và|va|rồi|roi|với|xong)$/
const DEEDS = /^(got|bought|buy|had|mua)$/
/** "30 for lunch" */
const LEADS = /^(for|at|on|to|from|of|in|cho|tiền)$/

/** Behind another number more often is a price than so many things: "boots 35 50 laces 4". */
const MOST_BEHIND_NUMBER = 30

function beginsItem(pieces: Pieces, { at, value }: NumberInText, before?: NumberInText): boolean {
  const { kind, text } = pieces.at(at - 1)
  if (before?.next === at) return before.digits !== '' && value <= MOST_BEHIND_NUMBER
  return kind === 'sign' ? /^[,;+&(]?$/.test(text) : JOINTS.test(text) || DEEDS.test(text)
}

/** "12 eggs 3.20": a number, its things, and one more at the end. */
function isCount(pieces: Pieces, numbers: readonly NumberInText[], index: number): boolean {
  const [before, own, price] = [numbers[index - 1], numbers[index], numbers[index + 1]]
  if (!own || !price || !/^\d{1,2}$/.test(own.digits) || own.value < 2) return false
  if (own.currencies || own.isScaled || !beginsItem(pieces, own, before)) return false
  if (LEADS.test(pieces.at(own.next).text)) return false
  for (let at = own.next; at < price.at; at++) {
    const { kind, text } = pieces.at(at)
    if (kind !== 'word' || JOINTS.test(text)) return false
  }
  const isEnd = endsClause(pieces, price.next) || JOINTS.test(pieces.at(price.next).text)
  return price.at > own.next && isEnd
}

/** Tells the numbers that count things from those that are prices, where the order of a list does so. */
export const markCounts = (pieces: Pieces, numbers: readonly NumberInText[]): NumberInText[] =>
  numbers.map((number, index) =>
    isCount(pieces, numbers, index) ? { ...number, isCount: true } : number,
  )
