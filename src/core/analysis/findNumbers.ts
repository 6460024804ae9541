import type { NumberInText } from './numberInText.ts'
import {
  BANKNOTES,
  CURRENCY_SIGNS,
  HALF_WORDS,
  NUMBERED_WORDS,
  RAND_SIGN,
  SHORT_DONG,
  SLANG_UNITS,
} from './numberWords.ts'
import { MAX_DIGITS, type ParsedNumeral, type ParsedValue, parseNumeral } from './parseNumeral.ts'
import {
  isEndOfClause,
  isNumberConnector,
  parseCurrency,
  parseScaledAmount,
} from './parseScaledAmount.ts'
import type { TextPieces } from './textPieces.ts'

/** Returns the value of a number if it is money. For example, "5m" is then 5,000,000, and not 5 metres. */
export const getMoneyValue = ({ value, money = value }: NumberInText): number => money

/**
 * Parses cents without a decimal point, as in "cappuccino 4 50", "4€50", "two dollars fifty" and "two dollars and
 * fifty cents". Cents in words must end the clause, unless they follow a currency.
 */
function readCents(
  pieces: TextPieces,
  at: number,
  isAfterCurrency = false,
): ParsedValue | undefined {
  if (pieces.at(at).text === 'and') {
    const amount = parseScaledAmount(pieces, at + 1)
    return amount && amount.value < 1 ? amount : undefined
  }
  const { kind, text, isAttached } = pieces.at(at)
  const isDecimal = isAfterCurrency && isAttached && pieces.at(at - 1).isAttached
  if (isDecimal && /^\d\d$/.test(text)) return { value: Number(text) / 100, next: at + 1 }
  const cents = parseNumeral(pieces, at)
  const isCents =
    cents && (kind === 'number' ? /^\d[059]$/.test(text) : cents.value > 9) && cents.value < 100
  const isEnd = cents && (isEndOfClause(pieces, cents.next) || pieces.at(cents.next).text === 'for')
  return isCents && (isEnd || (isAfterCurrency && kind === 'word'))
    ? { value: cents.value / 100, next: cents.next }
    : undefined
}

/** After these words, a number is a quantity and not a price, as in "got 2 coffees 9". */
const BEFORE_QUANTITIES =
  /^(for|the|last|first|my|got|bought|buy|sold|did|made|met|had|w|with|drank|ate|mua|bán|được|đc|cho|x|\w+ed)$/

/** Parses a price that is written with a space instead of a decimal point, as in "pho 2 50". */
function readSpaced(pieces: TextPieces, from: number): ParsedNumeral | undefined {
  const { text } = pieces.at(from)
  const before = pieces.at(from - 1)
  const { kind, text: after } = pieces.at(from + 1)
  const isPrice =
    /^\d\d?$/.test(text) &&
    /^[a-z]+$/.test(before.text) &&
    !pieces.at(from).isAttached &&
    // "Forever 21 45" is a shop and a price.
    (Number(text) <= 20 || /^9[059]$/.test(after))
  if (!isPrice || kind !== 'number' || text === after) return undefined
  if (BEFORE_QUANTITIES.test(before.text) || NUMBERED_WORDS.has(before.text)) return undefined
  const cents = readCents(pieces, from + 1)
  return cents && { value: Number(text) + cents.value, next: cents.next, digits: `${text}.00` }
}

/** Corrects a length or an area that was parsed as millions. "1m6" is 1.6 metres, and "78m2" is 78 square metres. */
const toLength = (millions: number) =>
  millions < 1e7 ? millions / 1e6 : Math.floor(millions / 1e6)

/** Whether a word means two people, as in "pizza 24, went halves" and "lẩu 280k chia đôi" (split in two). */
const isHalving = (pieces: TextPieces, at: number) =>
  pieces.at(at).text === 'halves' ||
  (pieces.at(at - 1).text === 'chia' && /^(đôi|doi)$/.test(pieces.at(at).text))

/** Parses a number with its currency, such as "30", "$5", "50.000đ" and "hai trăm" (two hundred). */
function readNumber(pieces: TextPieces, at: number): NumberInText | undefined {
  if (isHalving(pieces, at)) return { value: 2, at, next: at + 1, digits: '' }
  const banknote = BANKNOTES.get(pieces.at(at).text)
  if (banknote) return { value: banknote, at, next: at + 1, digits: '' }
  const isRand = pieces.at(at).text === RAND_SIGN && pieces.at(at + 1).isAttached
  const before = isRand ? ['ZAR'] : CURRENCY_SIGNS.get(pieces.at(at).text)
  // Skips the point in "Rs. 500".
  const hasPoint = before && pieces.at(at + 1).text === '.' && pieces.at(at + 1).isAttached
  const start = before ? at + (hasPoint ? 2 : 1) : at
  const scaled = parseScaledAmount(pieces, start)
  const numeral: ParsedNumeral | undefined =
    scaled ?? readSpaced(pieces, start) ?? parseNumeral(pieces, start)
  // Ignores 0, because there is nothing to record.
  if (!numeral?.value || numeral.value >= 10 ** MAX_DIGITS) return undefined

  const { value, next, digits = '' } = numeral
  const isDays = !scaled && value < 100 && SHORT_DONG.has(pieces.at(next).text)
  // In "room 302 $50", the "$" belongs to 50.
  const afterNext = pieces.at(next + 1)
  const belongsToNext =
    !pieces.at(next).isAttached && afterNext.isAttached && afterNext.kind === 'number'
  const currency = isDays || belongsToNext ? undefined : parseCurrency(pieces, next)
  const currencies = currency?.currencies ?? scaled?.currencies ?? before
  const cents = currency && value < 1000 ? readCents(pieces, currency.next, true) : undefined
  // Ignores "his half" and "nửa con gà" (half a chicken).
  if (value === 0.5 && !digits && !scaled && !currencies) return undefined
  const number = {
    at,
    digits,
    ...(currencies && { currencies }),
    ...(scaled && { isScaled: true }),
  }
  if (scaled?.isLength)
    return { ...number, value: toLength(value), money: value, next: currency?.next ?? next }
  if (!scaled && !currency) {
    const { text: word } = pieces.at(next)
    const slang = SLANG_UNITS.get(word)
    if (slang)
      return { ...number, isScaled: true, value, money: value * slang.scale, next: next + 1 }
    // "Cà phê 25 rưỡi" (25 and a half) costs 25.5 thousand.
    if (HALF_WORDS.has(word) && Number.isInteger(value) && value < 1000)
      return { ...number, digits: '', value: value + 0.5, next: next + 1 }
  }
  return {
    ...number,
    value: value + (cents?.value ?? 0),
    next: cents?.next ?? currency?.next ?? next,
  }
}

/**
 * Returns the index after a phone number. Returns `from` if there is no phone number. Phone numbers begin with 0 or
 * +.
 */
function skipPhone(pieces: TextPieces, from: number): number {
  if (!/^0\d/.test(pieces.at(from).text) && pieces.at(from - 1).text !== '+') return from
  let digits = ''
  let at = from
  while (digits.length < 10 && /^[\d.-]/.test(pieces.at(at).text)) {
    digits += pieces.at(at).text.replace(/\D/g, '')
    at++
  }
  return digits.length < 10 ? from : at
}

/** Whether a number is part of a date, a time or a name, such as "25/12", "7:30" and "last-7-days". */
const isPartOfExpression = (pieces: TextPieces, { at, next }: NumberInText) =>
  isNumberConnector(pieces, next) ||
  (isNumberConnector(pieces, at - 1) && pieces.at(at - 2).kind === 'number') ||
  (pieces.at(next).text === '-' && pieces.at(next).isAttached && pieces.at(next + 1).isAttached)

/** Whether a number is the end of a date. In "8/3 trăm hai", 3 is the month, and not part of "3 trăm" (300). */
const isEndOfDate = (pieces: TextPieces, at: number) =>
  isNumberConnector(pieces, at - 1) &&
  pieces.at(at - 1).text === '/' &&
  pieces.at(at - 2).kind === 'number' &&
  !pieces.at(at + 1).isAttached

/** Returns the numbers of a text that could be money. Excludes dates, times and phone numbers. */
export function findNumbers(pieces: TextPieces): NumberInText[] {
  const numbers: NumberInText[] = []
  let at = 0
  while (at < pieces.length) {
    const afterPhone = skipPhone(pieces, at)
    const number = afterPhone > at || isEndOfDate(pieces, at) ? undefined : readNumber(pieces, at)
    if (number && (number.currencies || !number.digits || !isPartOfExpression(pieces, number))) {
      numbers.push(number)
    }
    at = Math.max(afterPhone, number?.next ?? 0, at + 1)
  }
  return numbers
}
