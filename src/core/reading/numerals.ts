import {
  BEHIND_AMOUNTS,
  CURRENCY_NAMES,
  CURRENCY_SIGNS,
  ENGLISH_TENS,
  HALF,
  JOINTS,
  LATER_ONES,
  MEALS,
  NUMBERED,
  NUMERALS,
  PAID_IN_HUNDREDS,
  RAND,
  SCALES,
  UNMARKED_NUMERALS,
} from './numberWords.ts'
import type { Pieces } from './pieces.ts'

/** What was read from a text, and which piece comes next. */
export interface Read {
  value: number
  next: number
}

export interface Numeral extends Read {
  /** As it is written, for a number in digits. */
  digits?: string
}

/** Up to here a number keeps all its digits. */
export const MAX_DIGITS = 15

/**
 * A mark before three digits groups thousands, in both languages' ways of writing; any other is the
 * decimal mark. What fits neither is a date or a version, and what begins with a zero is a phone number
 * or a code.
 */
function readDigits(digits: string, isInMillions: boolean): number | undefined {
  const parts = digits.split(/[.,]/)
  const marks = digits.replace(/\d/g, '')
  const [first = '', last = ''] = [parts[0], parts.at(-1)]
  const hasDecimals =
    last.length !== 3 ||
    first === '0' ||
    marks[0] !== marks.at(-1) ||
    // "1.250tr" is a million and a quarter.
    (isInMillions && marks.length === 1)
  const whole = marks && hasDecimals ? parts.slice(0, -1) : parts
  const isGrouped =
    whole.length === 1 ||
    (first.length <= 3 && whole.slice(1).every((group) => group.length === 3)) ||
    // As in India
    /^\d{1,2}(,\d\d)+,\d{3}$/.test(whole.join(','))
  const isCode = first.length > 1 && first.startsWith('0')
  if (!isGrouped || isCode || digits.length - marks.length > MAX_DIGITS) return undefined
  return Number(whole.length < parts.length ? `${whole.join('')}.${last}` : whole.join(''))
}

/** "12 000 000": the last group must be "000", or a count would join the price behind it. */
function joinGroups(pieces: Pieces, at: number): { digits: string; next: number } {
  let digits = pieces.at(at).text
  let next = at + 1
  if (!/^[1-9]\d{0,2}$/.test(digits)) return { digits, next }
  // "1 420,55", but "switch 2 395.99"
  if (/^\d{3},\d\d$/.test(pieces.at(next).text)) {
    return { digits: digits + pieces.at(next).text, next: next + 1 }
  }
  while (/^\d{3}$/.test(pieces.at(next).text) && digits.length <= MAX_DIGITS - 3) {
    digits += pieces.at(next).text
    next++
  }
  // "1 200 eur", "allowance 1 450", but "room 3 120", "điện t5 640k"
  const before = pieces.at(at - 1)
  const isWhole =
    digits.endsWith('000') ||
    (!NUMBERED.has(before.text) &&
      !pieces.at(at).isGlued &&
      !SCALES.has(pieces.at(next).text) &&
      (CURRENCY_SIGNS.has(pieces.at(next).text) ||
        (digits.length === 4 && before.kind === 'word'))) ||
    (before.text === RAND && pieces.at(at).isGlued && digits.length < 7)
  return isWhole ? { digits, next } : { digits: pieces.at(at).text, next: at + 1 }
}

/** "Sau đó" is "then", and so is "sau do" before more words: alone it may be six dollars. */
const isOtherWord = (pieces: Pieces, at: number) =>
  (pieces.isMarked && UNMARKED_NUMERALS.has(pieces.at(at).text)) ||
  (pieces.at(at).text === 'sau' &&
    /^(do|khi)$/.test(pieces.at(at + 1).text) &&
    pieces.at(at + 2).kind === 'word')

const wordAt = (pieces: Pieces, at: number) =>
  isOtherWord(pieces, at) ? undefined : NUMERALS.get(pieces.at(at).text)

/** Up to 99: "twenty five", "hai mươi lăm", "4 chục", and "hai lăm" for 25. */
function readTens(pieces: Pieces, at: number, digits = 0): Read | undefined {
  const first = wordAt(pieces, at)
  let value = digits || first?.plus || 0
  let next = digits ? at : at + 1
  // A half is no part of a longer number. Without accents, "30k nua" is 30,000 more.
  if (value < 1 || (!digits && /^(l[ăa]m|nhăm)$/.test(pieces.at(at).text))) return undefined

  const tens = wordAt(pieces, next)
  // Without its marks "mươi" looks like "mười".
  if (
    value < 10 &&
    (tens?.times === 10 || (tens?.plus === 10 && value > 1 && pieces.at(next).text !== 'ten'))
  ) {
    value *= 10
    next++
    // "Ba chục rưỡi" is 35.
    if (HALF.has(pieces.at(next).text)) return { value: value + 5, next: next + 1 }
  } else if (digits) {
    return undefined
  }
  // "thirty-one"
  if (!digits && pieces.at(next).text === '-' && pieces.at(next).isGlued) next++
  const ones = wordAt(pieces, next)?.plus ?? 10
  if (ones < 1 || ones > 9)
    return { value, next: pieces.at(next - 1).text === '-' ? next - 1 : next }
  if (value % 10 === 0) return { value: value + ones, next: next + 1 }
  // "Bốn tám," is 48, but "hai ba người" are two or three.
  const { kind, text } = pieces.at(next + 1)
  const isShort =
    LATER_ONES.has(pieces.at(next).text) ||
    SCALES.has(text) ||
    (kind === 'sign' && /^[,.]?$/.test(text) && pieces.at(at - 1).kind === 'word')
  return value > 1 && value < 10 && isShort
    ? { value: 10 * value + ones, next: next + 1 }
    : { value, next }
}

/**
 * A number in words, "hai trăm ba mươi lăm", or the words that go on with a number in digits, as in
 * "2 trăm".
 */
export function readWords(pieces: Pieces, at: number, digits = 0): Read | undefined {
  const head = readTens(pieces, at, digits)
  const value = head?.value ?? digits
  const behindHead = head?.next ?? at
  const hundred = wordAt(pieces, behindHead)?.times
  if (hundred === 10 && !value) {
    const isHalf = HALF.has(pieces.at(behindHead + 1).text)
    return { value: isHalf ? 15 : 10, next: behindHead + (isHalf ? 2 : 1) }
  }
  if (hundred !== 100 || value > 99) return head

  const next = behindHead + 1
  const hundreds = 100 * (value || 1)
  // "trăm rưỡi" is 150.
  if (HALF.has(pieces.at(next).text)) return { value: hundreds + 50, next: next + 1 }
  const { text: hundredWord } = pieces.at(behindHead)
  // "1 trăm 8" is 180.
  const isTens = /^[1-9]$/.test(pieces.at(next).text) && (value || hundredWord === 'trăm')
  if (isTens && hundredWord !== 'hundred' && endsNumber(pieces, next + 1)) {
    return { value: hundreds + 10 * Number(pieces.at(next).text), next: next + 1 }
  }
  const isJoined = JOINTS.has(pieces.at(next).text)
  const rest = readTens(pieces, isJoined ? next + 1 : next)
  // Nothing is said of how many: "tram 3" is a tram.
  const { text: after } = pieces.at(next)
  if (!value && !rest && !SCALES.has(after) && !CURRENCY_NAMES.has(after)) return undefined
  if (!rest) return { value: hundreds, next }
  // "Ba trăm hai" is 320, "two hundred two" is not.
  const isShort = rest.value < 10 && !isJoined && hundredWord !== 'hundred'
  if (isShort && !endsNumber(pieces, rest.next)) return { value: hundreds, next }
  return { value: hundreds + rest.value * (isShort ? 10 : 1), next: rest.next }
}

const endsNumber = (pieces: Pieces, at: number) =>
  pieces.at(at).kind === 'sign' ||
  SCALES.has(pieces.at(at).text) ||
  BEHIND_AMOUNTS.has(pieces.at(at).text)

/** "Eleven fifty" is 11.50, "sixty nine ninety nine" 69.99, and "rent nine fifty" 950. */
function readSaidPrice(pieces: Pieces, at: number): Numeral | undefined {
  const whole = readTens(pieces, at)
  const [thing, before] = [pieces.at(at - 2).text, pieces.at(at - 1).text]
  // "Dinner for two fifty five"
  if (before === 'for' && MEALS.has(thing)) return undefined
  if (!whole || !ENGLISH_TENS.test(pieces.at(whole.next).text)) return undefined
  const cents = readTens(pieces, whole.next)
  if (!cents || wordAt(pieces, cents.next)?.times) return undefined
  if (whole.value < 10 && PAID_IN_HUNDREDS.has(before)) {
    return { value: 100 * whole.value + cents.value, next: cents.next }
  }
  return {
    value: whole.value + cents.value / 100,
    next: cents.next,
    digits: `${whole.value}.${cents.value}`,
  }
}

/** "a hundred and twenty", "a million" */
function readArticle(pieces: Pieces, at: number): Read | undefined {
  const { text } = pieces.at(at + 1)
  const isOne = text.length > 2 && (SCALES.has(text) || CURRENCY_NAMES.has(text))
  if (wordAt(pieces, at + 1)?.times === 100) return readWords(pieces, at + 1, 1)
  return isOne
    ? { value: 1, next: at + 1 }
    : (readHalf(pieces, at + 1) ?? readWords(pieces, at + 1))
}

/** "half a million", "nửa triệu" */
const readHalf = (pieces: Pieces, at: number): Read | undefined =>
  wordAt(pieces, at)?.plus === 0.5
    ? { value: 0.5, next: pieces.at(at + 1).text === 'a' ? at + 2 : at + 1 }
    : undefined

/** "three and a half" */
function readWithHalf(pieces: Pieces, at: number): Read | undefined {
  const whole = readWords(pieces, at)
  const isHalf =
    whole && [0, 1, 2].map((i) => pieces.at(whole.next + i).text).join() === 'and,a,half'
  return isHalf ? { value: whole.value + 0.5, next: whole.next + 3 } : whole
}

/** "30", "12 000 000", "1.234,50", "ba mươi", "2 trăm" */
export function readNumeral(pieces: Pieces, at: number): Numeral | undefined {
  const { kind, text } = pieces.at(at)
  if (kind !== 'number') {
    return text === 'a'
      ? readArticle(pieces, at)
      : (readSaidPrice(pieces, at) ?? readHalf(pieces, at) ?? readWithHalf(pieces, at))
  }
  // "1/2 triệu"
  const isHalf = [0, 1, 2].map((i) => pieces.at(at + i).text).join('') === '1/2'
  if (isHalf && SCALES.has(pieces.at(at + 3).text)) return { value: 0.5, next: at + 3 }
  const { digits, next } = joinGroups(pieces, at)
  const value = readDigits(digits, SCALES.get(pieces.at(next).text) === 1e6)
  if (value === undefined) return undefined
  // "4.10 tram" is no hundred.
  const words = Number.isInteger(value) ? readWords(pieces, next, value) : undefined
  return words ?? { value, next, digits }
}
