import { HALF, JOINTS, NUMERALS, SCALES } from './amountWords.ts'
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
    whole.length === 1 || (first.length <= 3 && whole.slice(1).every((group) => group.length === 3))
  const isCode = first.length > 1 && first.startsWith('0')
  if (!isGrouped || isCode || digits.length - marks.length > MAX_DIGITS) return undefined
  return Number(whole.length < parts.length ? `${whole.join('')}.${last}` : whole.join(''))
}

/** "12 000 000": one group alone must be "000", or a count would join the price behind it. */
function joinGroups(pieces: Pieces, at: number): { digits: string; next: number } {
  let digits = pieces.at(at).text
  let next = at + 1
  if (!/^[1-9]\d{0,2}$/.test(digits)) return { digits, next }
  while (/^\d{3}$/.test(pieces.at(next).text) && digits.length <= MAX_DIGITS - 3) {
    digits += pieces.at(next).text
    next++
  }
  return next === at + 2 && !digits.endsWith('000')
    ? { digits: pieces.at(at).text, next: at + 1 }
    : { digits, next }
}

/**
 * A number below a thousand in words, "hai trăm ba mươi lăm", or the words that go on with a number in
 * digits, as in "2 trăm".
 */
export function readWords(pieces: Pieces, at: number, digits = 0): Read | undefined {
  let total = 0
  let part = digits
  let next = at
  for (;;) {
    const isJoint = next > at && part >= 100 && JOINTS.has(pieces.at(next).text)
    const word = NUMERALS.get(pieces.at(isJoint ? next + 1 : next).text)
    if (!word) break
    // Without its marks "mươi" looks like "mười".
    const times = word.times ?? (word.plus === 10 && part > 1 && part < 10 ? 10 : undefined)
    if (times === 100 && total + part < 100) {
      part = (total + part || 1) * times
      total = 0
    } else if (times === 10 && part < 10) {
      part = (part || 1) * times
    } else if (word.plus && (next > at || !digits) && part % (word.plus < 10 ? 10 : 100) === 0) {
      total += part
      part = word.plus
    } else {
      break
    }
    next += isJoint ? 2 : 1
  }
  if (next === at) return undefined
  // "trăm rưỡi" is 150.
  if (part >= 100 && HALF.has(pieces.at(next).text)) return { value: part + 50, next: next + 1 }
  const isHalf = part === 0.5 && pieces.at(next).text === 'a'
  return { value: total + part, next: isHalf ? next + 1 : next }
}

/** "a hundred and twenty", "a million" */
function readArticle(pieces: Pieces, at: number): Read | undefined {
  const { text } = pieces.at(at + 1)
  const isOne = text.length > 2 && SCALES.has(text)
  return isOne ? { value: 1, next: at + 1 } : readWords(pieces, at + 1)
}

/** "30", "12 000 000", "1.234,50", "ba mươi", "2 trăm" */
export function readNumeral(pieces: Pieces, at: number): Numeral | undefined {
  const { kind, text } = pieces.at(at)
  if (kind !== 'number') return text === 'a' ? readArticle(pieces, at) : readWords(pieces, at)
  const { digits, next } = joinGroups(pieces, at)
  const value = readDigits(digits, SCALES.get(pieces.at(next).text) === 1e6)
  if (value === undefined) return undefined
  return readWords(pieces, next, value) ?? { value, next, digits }
}
