import type { NumberInText } from './numberInText.ts'
import { CURRENCY_SIGNS, HALF, NOTES, NUMBERED, RAND, SHORT_DONG, SLANG } from './numberWords.ts'
import { MAX_DIGITS, type Numeral, type Read, readNumeral } from './numerals.ts'
import type { Pieces } from './pieces.ts'
import { endsClause, isJoint, readCurrency, readScaled } from './scaledAmounts.ts'

/** How much is paid with a number that is a price. */
export const worthOf = ({ value, money = value }: NumberInText): number => money

/** "Capuccino 4 50" leaves out the mark, and so does "two dollars fifty", also with "and ... cents". */
function readCents(pieces: Pieces, at: number, isSaid = false): Read | undefined {
  if (pieces.at(at).text === 'and') {
    const named = readScaled(pieces, at + 1)
    return named && named.value < 1 ? named : undefined
  }
  const { kind, text } = pieces.at(at)
  const cents = readNumeral(pieces, at)
  const isCents =
    cents && (kind === 'number' ? /^\d[059]$/.test(text) : cents.value > 9) && cents.value < 100
  const isEnd = cents && (endsClause(pieces, cents.next) || pieces.at(cents.next).text === 'for')
  return isCents && (isEnd || (isSaid && kind === 'word'))
    ? { value: cents.value / 100, next: cents.next }
    : undefined
}

/** Between a deed and how many: "got 2 coffees 9", "for 6 at 8pm 210". */
const BEFORE_COUNTS =
  /^(for|the|last|first|my|got|bought|buy|sold|did|made|met|had|w|with|drank|ate|mua|bán|được|đc|cho|x|\w+ed)$/

function readSpaced(pieces: Pieces, from: number): Numeral | undefined {
  const { text } = pieces.at(from)
  const before = pieces.at(from - 1)
  const { kind, text: further } = pieces.at(from + 1)
  const isPrice =
    /^\d\d?$/.test(text) &&
    /^[a-z]+$/.test(before.text) &&
    !pieces.at(from).isGlued &&
    // "Forever 21 45"
    (Number(text) <= 20 || /^9[059]$/.test(further))
  if (!isPrice || kind !== 'number' || text === further) return undefined
  if (BEFORE_COUNTS.test(before.text) || NUMBERED.has(before.text)) return undefined
  const cents = readCents(pieces, from + 1)
  return cents && { value: Number(text) + cents.value, next: cents.next, digits: `${text}.00` }
}

/** "1m6" is long, and "78m2" wide. */
const toLength = (millions: number) =>
  millions < 1e7 ? millions / 1e6 : Math.floor(millions / 1e6)

/** "30", "$5", "5 USD", "50.000đ", "hai trăm" */
function readNumber(pieces: Pieces, at: number): NumberInText | undefined {
  const note = NOTES.get(pieces.at(at).text)
  if (note) return { value: note, at, next: at + 1, digits: '' }
  const isRand = pieces.at(at).text === RAND && pieces.at(at + 1).isGlued
  const before = isRand ? ['ZAR'] : CURRENCY_SIGNS.get(pieces.at(at).text)
  // "Rs. 500"
  const isShortened = before && pieces.at(at + 1).text === '.' && pieces.at(at + 1).isGlued
  const start = before ? at + (isShortened ? 2 : 1) : at
  const scaled = readScaled(pieces, start)
  const numeral: Numeral | undefined =
    scaled ?? readSpaced(pieces, start) ?? readNumeral(pieces, start)
  // What costs nothing is nothing to record.
  if (!numeral?.value || numeral.value >= 10 ** MAX_DIGITS) return undefined

  const { value, next, digits = '' } = numeral
  const isDays = !scaled && value < 100 && SHORT_DONG.has(pieces.at(next).text)
  // "room 302 $50"
  const further = pieces.at(next + 1)
  const isOfNext = !pieces.at(next).isGlued && further.isGlued && further.kind === 'number'
  const behind = isDays || isOfNext ? undefined : readCurrency(pieces, next)
  const currencies = behind?.currencies ?? scaled?.currencies ?? before
  const cents = behind && value < 1000 ? readCents(pieces, behind.next, true) : undefined
  // "His half", "nửa con gà"
  if (value === 0.5 && !digits && !scaled && !currencies) return undefined
  const number = {
    at,
    digits,
    ...(currencies && { currencies }),
    ...(scaled && { isScaled: true }),
  }
  if (scaled?.isLength)
    return { ...number, value: toLength(value), money: value, next: behind?.next ?? next }
  if (!scaled && !behind) {
    const { text: word } = pieces.at(next)
    const slang = SLANG.get(word)
    if (slang)
      return { ...number, isScaled: true, value, money: value * slang.scale, next: next + 1 }
    // "Cà phê 25 rưỡi"
    if (HALF.has(word) && Number.isInteger(value) && value < 1000)
      return { ...number, digits: '', value: value + 0.5, next: next + 1 }
  }
  return {
    ...number,
    value: value + (cents?.value ?? 0),
    next: cents?.next ?? behind?.next ?? next,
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

/** Of "8/3 trăm hai" the three belongs to the day. */
const endsDate = (pieces: Pieces, at: number) =>
  isJoint(pieces, at - 1) &&
  pieces.at(at - 1).text === '/' &&
  pieces.at(at - 2).kind === 'number' &&
  !pieces.at(at + 1).isGlued

/** The numbers that may be money. Dates, times and phone numbers are written as none. */
export function findNumbers(pieces: Pieces): NumberInText[] {
  const found: NumberInText[] = []
  let at = 0
  while (at < pieces.length) {
    const behindPhone = skipPhone(pieces, at)
    const number = behindPhone > at || endsDate(pieces, at) ? undefined : readNumber(pieces, at)
    if (number && (number.currencies || !number.digits || !isPartOfMore(pieces, number))) {
      found.push(number)
    }
    at = Math.max(behindPhone, number?.next ?? 0, at + 1)
  }
  return found
}
