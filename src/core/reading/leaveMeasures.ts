import type { NumberInText } from './numberInText.ts'
import { BEHIND_AMOUNTS, MEALS, MEASURED_IN_K, NUMBERED, RACES } from './numberWords.ts'
import type { Piece, Pieces } from './pieces.ts'
import { endsClause } from './scaledAmounts.ts'

const hasCents = ({ digits, value }: NumberInText) => /[.,]\d\d$/.test(digits) && value < 1000

const BEHIND_PRICES = /^(for|on|from|today|yesterday|last|this|hôm|sáng|trưa|chiều|tối)$/

/** "8" of "5m usb cable 8", but neither of "8 people" nor of "at 8" */
function isSmallPrice(pieces: Pieces, number: NumberInText): boolean {
  const { at, next, digits, value, money, currencies } = number
  if (!digits || money || value >= 1000) return false
  if (hasCents(number) || currencies) return true
  const before = pieces.at(at - 1)
  const isNumbered = NUMBERED.has(before.text) || /^(at|the|by|of|x)$/.test(before.text)
  const isEnd = endsClause(pieces, next) || BEHIND_PRICES.test(pieces.at(next).text)
  return isEnd && !isNumbered && !pieces.at(at).isGlued
}

const isMeasured = ({ text }: Piece) => MEASURED_IN_K.has(text) || RACES.has(text)

/** So many words may stand between a distance and what is run. */
const FAR = 4

/** "5k fun run", "4k samsung tv", "ran 10k" */
function isInK(pieces: Pieces, at: number): boolean {
  if (pieces.at(at + 1).text !== 'k') return false
  if (isMeasured(pieces.at(at - 1))) return true
  let behind = at + 2
  while (behind < at + 2 + FAR && pieces.at(behind).kind === 'word') {
    if (isMeasured(pieces.at(behind))) return true
    behind++
  }
  return false
}

/** Up to here people run, and screens have no more. */
const MOST_K = 100_000

/** In front of a length whose thing stands behind it: "bought 5m rope", but not "rent 5m" */
const BEFORE_LENGTHS = /^(|\W|a|an|one|new|some|for|on|of|got|get|bought|buy|mua|\w+ed)$/

/** "5m usb cable 8", "usb cable 5m 8", "8 for 5m of cable", but "tiền nhà 5m điện 300" */
function isLength(pieces: Pieces, number: NumberInText, prices: readonly NumberInText[]) {
  const { at, next } = number
  const isFirst = BEFORE_LENGTHS.test(pieces.at(at - 1).text) && pieces.at(next).kind === 'word'
  return prices.some(
    (price) =>
      price.at === next ||
      (price.at === next + 1 &&
        pieces.at(next).text === 'for' &&
        !MEALS.has(pieces.at(at - 1).text)) ||
      price.next === at ||
      (isFirst && !BEHIND_AMOUNTS.has(pieces.at(next).text)),
  )
}

/**
 * Who pays 12.50 pays no millions: "3m charger cable 12.50" is about metres. Beside any other small price it tells
 * where a length stands, since in Vietnamese "5m" may be five millions.
 */
export function leaveMeasures(pieces: Pieces, numbers: NumberInText[]): NumberInText[] {
  const prices = numbers.filter((number) => isSmallPrice(pieces, number))
  if (!prices.length) return numbers
  const isExact = prices.some(hasCents)
  return numbers.map((number) => {
    const { money, isScaled, ...measure } = number
    const { at, value, currencies } = number
    if (currencies || !isScaled) return number
    if (money)
      return isExact || isLength(pieces, number, prices) ? { ...measure, isMeasure: true } : number
    return value <= MOST_K && isInK(pieces, at)
      ? { ...measure, value: value / 1000, digits: pieces.at(at).text, isMeasure: true }
      : number
  })
}
