import { CURRENCY_SIGNS, NOTES, NUMBERED, SHORT_DONG } from './numberWords.ts'
import { MAX_DIGITS, type Numeral, type Read, readNumeral } from './numerals.ts'
import type { Pieces } from './pieces.ts'
import { endsClause, isJoint, readCurrency, readScaled } from './scaledAmounts.ts'

/** A number of a text, and what it is worth if it is money. `next` is the piece behind it. */
export interface NumberInText extends Read {
  /** The piece at which it begins. */
  at: number
  /** What the currency beside it may be, the usual one first. */
  currencies?: readonly string[]
  /** As it is written, when nothing but digits says how much it is. */
  digits: string
}

/** "Capuccino 4 50" leaves out the mark, and so does "two dollars fifty", also with "and ... cents". */
function readCents(pieces: Pieces, at: number): Read | undefined {
  if (pieces.at(at).text === 'and') {
    const named = readScaled(pieces, at + 1)
    return named && named.value < 1 ? named : undefined
  }
  const { kind, text } = pieces.at(at)
  const cents = readNumeral(pieces, at)
  const isCents =
    cents && (kind === 'number' ? /^\d[059]$/.test(text) : cents.value > 9) && cents.value < 100
  const isEnd = cents && (endsClause(pieces, cents.next) || pieces.at(cents.next).text === 'for')
  return isCents && isEnd ? { value: cents.value / 100, next: cents.next } : undefined
}

/** Between a deed and how many: "got 2 coffees 9", "for 6 at 8pm 210". */
const BEFORE_COUNTS =
  /^(for|the|last|first|my|got|bought|buy|sold|did|made|met|had|w|with|drank|ate|mua|bán|được|đc|cho|x|\w+ed)$/

function readSpaced(pieces: Pieces, from: number): Numeral | undefined {
  const { text } = pieces.at(from)
  const before = pieces.at(from - 1)
  const isPrice =
    /^\d\d?$/.test(text) && /^[a-z]+$/.test(before.text) && pieces.at(from + 1).kind === 'number'
  if (!isPrice || BEFORE_COUNTS.test(before.text) || NUMBERED.has(before.text)) return undefined
  const cents = readCents(pieces, from + 1)
  return cents && { value: Number(text) + cents.value, next: cents.next, digits: `${text}.00` }
}

/** "30", "$5", "5 USD", "50.000đ", "hai trăm" */
function readNumber(pieces: Pieces, at: number): NumberInText | undefined {
  const note = NOTES.get(pieces.at(at).text)
  if (note) return { value: note, at, next: at + 1, digits: '' }
  const before = CURRENCY_SIGNS.get(pieces.at(at).text)
  const start = before ? at + 1 : at
  const scaled = readScaled(pieces, start)
  const numeral: Numeral | undefined =
    scaled ?? readSpaced(pieces, start) ?? readNumeral(pieces, start)
  if (!numeral || numeral.value >= 10 ** MAX_DIGITS) return undefined

  const { value, next, digits = '' } = numeral
  const isDays = !scaled && value < 100 && SHORT_DONG.has(pieces.at(next).text)
  // "room 302 $50"
  const further = pieces.at(next + 1)
  const isOfNext = !pieces.at(next).isGlued && further.isGlued && further.kind === 'number'
  const behind = isDays || isOfNext ? undefined : readCurrency(pieces, next)
  const currencies = behind?.currencies ?? scaled?.currencies ?? before
  const cents = behind && value < 1000 ? readCents(pieces, behind.next) : undefined
  return {
    value: value + (cents?.value ?? 0),
    at,
    next: cents?.next ?? behind?.next ?? next,
    digits,
    ...(currencies && { currencies }),
  }
}

/** Behind a phone number, which begins with a zero or a plus and may be written in groups. */
function skipPhone(pieces: Pieces, from: number): number {
  if (!/^0\d/.test(pieces.at(from).text) && pieces.at(from - 1).text !== '+') return from
  let digits = ''
  let at = from
  while (digits.length < 10 && /^[\d.-]/.test(pieces.at(at).text)) {
    digits += pieces.at(at).text.replace(/\D/g, '')
    at++
  }
  return digits.length < 10 ? from : at
}

/** "25/12", "7:30", "last-7-days" */
const isPartOfMore = (pieces: Pieces, { at, next }: NumberInText) =>
  isJoint(pieces, next) ||
  (isJoint(pieces, at - 1) && pieces.at(at - 2).kind === 'number') ||
  (pieces.at(next).text === '-' && pieces.at(next).isGlued && pieces.at(next + 1).isGlued)

/** The numbers that may be money. Dates, times and phone numbers are written as none. */
export function findNumbers(pieces: Pieces): NumberInText[] {
  const found: NumberInText[] = []
  let at = 0
  while (at < pieces.length) {
    const behindPhone = skipPhone(pieces, at)
    const number = behindPhone > at ? undefined : readNumber(pieces, at)
    if (number && (number.currencies || !number.digits || !isPartOfMore(pieces, number))) {
      found.push(number)
    }
    at = Math.max(behindPhone, number?.next ?? 0, at + 1)
  }
  return found
}
