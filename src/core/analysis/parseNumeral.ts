import {
  AMBIGUOUS_NUMERALS,
  CURRENCY_NAMES,
  CURRENCY_SIGNS,
  ENGLISH_TENS,
  HALF_WORDS,
  MEALS,
  NUMBER_CONJUNCTIONS,
  NUMBER_WORDS,
  NUMBERED_WORDS,
  ONES_AFTER_TENS,
  PRICED_IN_HUNDREDS,
  RAND_SIGN,
  UNIT_SCALES,
  WORDS_AFTER_AMOUNTS,
} from './numberWords.ts'
import type { TextPieces } from './textPieces.ts'

/** A value that was found in a text. `next` is the index of the word or sign after it. */
export interface ParsedValue {
  value: number
  next: number
}

export interface ParsedNumeral extends ParsedValue {
  /** The digits as written. Undefined for a number in words. */
  digits?: string
}

/** The maximum number of digits. Larger numbers would lose precision. */
export const MAX_DIGITS = 15

/**
 * Parses digits with points and commas. A point or comma before three digits separates thousands, otherwise decimals.
 * Returns undefined for dates and versions, and for codes and phone numbers, which begin with 0.
 */
function readDigits(digits: string, isInMillions: boolean): number | undefined {
  const parts = digits.split(/[.,]/)
  const separators = digits.replace(/\d/g, '')
  const [first = '', last = ''] = [parts[0], parts.at(-1)]
  const hasDecimals =
    last.length !== 3 ||
    first === '0' ||
    separators[0] !== separators.at(-1) ||
    // "1.250tr" is 1.25 million.
    (isInMillions && separators.length === 1)
  const whole = separators && hasDecimals ? parts.slice(0, -1) : parts
  const isGrouped =
    whole.length === 1 ||
    (first.length <= 3 && whole.slice(1).every((group) => group.length === 3)) ||
    // Indian grouping: "1,00,000"
    /^\d{1,2}(,\d\d)+,\d{3}$/.test(whole.join(','))
  const isCode = first.length > 1 && first.startsWith('0')
  if (!isGrouped || isCode || digits.length - separators.length > MAX_DIGITS) return undefined
  return Number(whole.length < parts.length ? `${whole.join('')}.${last}` : whole.join(''))
}

/**
 * Joins groups of digits that are separated by spaces, as in "12 000 000". Usually, the last group must be "000".
 * Otherwise, a quantity could be joined with the price after it.
 */
function joinGroups(pieces: TextPieces, at: number): { digits: string; next: number } {
  let digits = pieces.at(at).text
  let next = at + 1
  if (!/^[1-9]\d{0,2}$/.test(digits)) return { digits, next }
  const before = pieces.at(at - 1)
  const isRand = before.text === RAND_SIGN && pieces.at(at).isAttached
  // Joins "1 420,55" and "R1 420.55", but not "switch 2 395.99".
  if ((isRand ? /^\d{3}[.,]\d\d$/ : /^\d{3},\d\d$/).test(pieces.at(next).text)) {
    return { digits: digits + pieces.at(next).text, next: next + 1 }
  }
  while (/^\d{3}$/.test(pieces.at(next).text) && digits.length <= MAX_DIGITS - 3) {
    digits += pieces.at(next).text
    next++
  }
  // Joins "1 200 eur" and "allowance 1 450", but not "room 3 120" and "điện t5 640k" (electricity for May 640k).
  const isOneNumber =
    digits.endsWith('000') ||
    (!NUMBERED_WORDS.has(before.text) &&
      !pieces.at(at).isAttached &&
      !UNIT_SCALES.has(pieces.at(next).text) &&
      (CURRENCY_SIGNS.has(pieces.at(next).text) ||
        (digits.length === 4 && before.kind === 'word'))) ||
    (isRand && digits.length < 7)
  return isOneNumber ? { digits, next } : { digits: pieces.at(at).text, next: at + 1 }
}

/**
 * Whether a number word has another meaning here. If another word follows, "sau do" means "sau đó" (then). Otherwise,
 * it can mean "sáu đô" (six dollars).
 */
const isOtherWord = (pieces: TextPieces, at: number) =>
  (pieces.hasAccents && AMBIGUOUS_NUMERALS.has(pieces.at(at).text)) ||
  (pieces.at(at).text === 'sau' &&
    /^(do|khi)$/.test(pieces.at(at + 1).text) &&
    pieces.at(at + 2).kind === 'word')

const getNumberWord = (pieces: TextPieces, at: number) =>
  isOtherWord(pieces, at) ? undefined : NUMBER_WORDS.get(pieces.at(at).text)

/**
 * Parses a number up to 99, such as "twenty five", "hai mươi lăm" (25) and "4 chục" (40). Also parses "hai lăm" (two
 * five) as 25.
 */
function readTens(pieces: TextPieces, at: number, digits = 0): ParsedValue | undefined {
  const first = getNumberWord(pieces, at)
  let value = digits || first?.plus || 0
  let next = digits ? at : at + 1
  // Ignores "nửa" (half), because "30k nua" can also mean "30k more".
  if (value < 1 || (!digits && /^(l[ăa]m|nhăm)$/.test(pieces.at(at).text))) return undefined

  const tens = getNumberWord(pieces, next)
  // Without accents, "mươi" (tens) equals "mười" (ten).
  if (
    value < 10 &&
    (tens?.times === 10 || (tens?.plus === 10 && value > 1 && pieces.at(next).text !== 'ten'))
  ) {
    value *= 10
    next++
    // "Ba chục rưỡi" (three and a half tens) is 35.
    if (HALF_WORDS.has(pieces.at(next).text)) return { value: value + 5, next: next + 1 }
  } else if (digits) {
    return undefined
  }
  // Skips the hyphen in "thirty-one".
  if (!digits && pieces.at(next).text === '-' && pieces.at(next).isAttached) next++
  const ones = getNumberWord(pieces, next)?.plus ?? 10
  if (ones < 1 || ones > 9)
    return { value, next: pieces.at(next - 1).text === '-' ? next - 1 : next }
  if (value % 10 === 0) return { value: value + ones, next: next + 1 }
  // "Bốn tám" (four eight) is 48 at the end of a clause, but "hai ba người" is two or three people.
  const { kind, text } = pieces.at(next + 1)
  const isShort =
    ONES_AFTER_TENS.has(pieces.at(next).text) ||
    UNIT_SCALES.has(text) ||
    (kind === 'sign' && /^[,.]?$/.test(text) && pieces.at(at - 1).kind === 'word')
  return value > 1 && value < 10 && isShort
    ? { value: 10 * value + ones, next: next + 1 }
    : { value, next }
}

/**
 * Parses a number in words, such as "hai trăm ba mươi lăm" (235). If the text starts with digits, as in "2 trăm" (2
 * hundred), pass them as `digits`.
 */
export function parseNumberWords(
  pieces: TextPieces,
  at: number,
  digits = 0,
): ParsedValue | undefined {
  const head = readTens(pieces, at, digits)
  const value = head?.value ?? digits
  const afterHead = head?.next ?? at
  const hundred = getNumberWord(pieces, afterHead)?.times
  if (hundred === 10 && !value) {
    const isHalf = HALF_WORDS.has(pieces.at(afterHead + 1).text)
    return { value: isHalf ? 15 : 10, next: afterHead + (isHalf ? 2 : 1) }
  }
  if (hundred !== 100 || value > 99) return head

  const next = afterHead + 1
  const hundreds = 100 * (value || 1)
  // "Trăm rưỡi" (a hundred and a half) is 150.
  if (HALF_WORDS.has(pieces.at(next).text)) return { value: hundreds + 50, next: next + 1 }
  const { text: hundredWord } = pieces.at(afterHead)
  // "1 trăm 8" (1 hundred 8) is 180.
  const isTens = /^[1-9]$/.test(pieces.at(next).text) && (value || hundredWord === 'trăm')
  if (isTens && hundredWord !== 'hundred' && endsNumber(pieces, next + 1)) {
    return { value: hundreds + 10 * Number(pieces.at(next).text), next: next + 1 }
  }
  const isJoined = NUMBER_CONJUNCTIONS.has(pieces.at(next).text)
  const rest = readTens(pieces, isJoined ? next + 1 : next)
  // "Tram 3" is a tram ride and its price. "Tram" only means "trăm" (hundred) together with a number, a unit or a
  // currency.
  const { text: after } = pieces.at(next)
  if (!value && !rest && !UNIT_SCALES.has(after) && !CURRENCY_NAMES.has(after)) return undefined
  if (!rest) return { value: hundreds, next }
  // "Ba trăm hai" (three hundred two) is 320, but "two hundred two" is 202.
  const isShort = rest.value < 10 && !isJoined && hundredWord !== 'hundred'
  if (isShort && !endsNumber(pieces, rest.next)) return { value: hundreds, next }
  return { value: hundreds + rest.value * (isShort ? 10 : 1), next: rest.next }
}

const endsNumber = (pieces: TextPieces, at: number) =>
  pieces.at(at).kind === 'sign' ||
  UNIT_SCALES.has(pieces.at(at).text) ||
  WORDS_AFTER_AMOUNTS.has(pieces.at(at).text)

/** Parses a price as it is spoken in English. "Eleven fifty" is 11.50, and "rent nine fifty" is 950. */
function readSpokenPrice(pieces: TextPieces, at: number): ParsedNumeral | undefined {
  const whole = readTens(pieces, at)
  const [item, before] = [pieces.at(at - 2).text, pieces.at(at - 1).text]
  // In "dinner for two fifty five", two people ate for 55.
  if (before === 'for' && MEALS.has(item)) return undefined
  if (!whole || !ENGLISH_TENS.test(pieces.at(whole.next).text)) return undefined
  const cents = readTens(pieces, whole.next)
  if (!cents || getNumberWord(pieces, cents.next)?.times) return undefined
  if (whole.value < 10 && PRICED_IN_HUNDREDS.has(before)) {
    return { value: 100 * whole.value + cents.value, next: cents.next }
  }
  return {
    value: whole.value + cents.value / 100,
    next: cents.next,
    digits: `${whole.value}.${cents.value}`,
  }
}

/** Parses a number that starts with "a", such as "a hundred and twenty" and "a million". */
function readArticle(pieces: TextPieces, at: number): ParsedValue | undefined {
  const { text } = pieces.at(at + 1)
  const isOne = text.length > 2 && (UNIT_SCALES.has(text) || CURRENCY_NAMES.has(text))
  if (getNumberWord(pieces, at + 1)?.times === 100) return parseNumberWords(pieces, at + 1, 1)
  return isOne
    ? { value: 1, next: at + 1 }
    : (readHalf(pieces, at + 1) ?? parseNumberWords(pieces, at + 1))
}

/** Parses the half in "half a million" and "nửa triệu" (half a million). */
const readHalf = (pieces: TextPieces, at: number): ParsedValue | undefined =>
  getNumberWord(pieces, at)?.plus === 0.5
    ? { value: 0.5, next: pieces.at(at + 1).text === 'a' ? at + 2 : at + 1 }
    : undefined

/** Parses a number in words that may end with a half, such as "three and a half". */
function readWithHalf(pieces: TextPieces, at: number): ParsedValue | undefined {
  const whole = parseNumberWords(pieces, at)
  const isHalf =
    whole && [0, 1, 2].map((i) => pieces.at(whole.next + i).text).join() === 'and,a,half'
  return isHalf ? { value: whole.value + 0.5, next: whole.next + 3 } : whole
}

/** Parses a number in digits or words, such as "12 000 000", "1.234,50", "ba mươi" (30) and "2 trăm" (200). */
export function parseNumeral(pieces: TextPieces, at: number): ParsedNumeral | undefined {
  const { kind, text } = pieces.at(at)
  if (kind !== 'number') {
    return text === 'a'
      ? readArticle(pieces, at)
      : (readSpokenPrice(pieces, at) ?? readHalf(pieces, at) ?? readWithHalf(pieces, at))
  }
  // Parses the half in "1/2 triệu" (half a million).
  const isHalf = [0, 1, 2].map((i) => pieces.at(at + i).text).join('') === '1/2'
  if (isHalf && UNIT_SCALES.has(pieces.at(at + 3).text)) return { value: 0.5, next: at + 3 }
  const { digits, next } = joinGroups(pieces, at)
  const value = readDigits(digits, UNIT_SCALES.get(pieces.at(next).text) === 1e6)
  if (value === undefined) return undefined
  // "4.10 tram" is a price and a tram, not 410.
  const words = Number.isInteger(value) ? parseNumberWords(pieces, next, value) : undefined
  return words ?? { value, next, digits }
}
