import { HALF, JOINTS, NUMERALS, SCALES } from './amountWords.ts'
import { type Piece, textAt } from './pieces.ts'

/** What was read from some pieces of a text. */
export interface Read {
  value: number
  /** The piece behind it. */
  next: number
}

/** Up to here a number keeps all its digits. */
export const MAX_DIGITS = 15

/**
 * A separator before three digits groups thousands, in both languages' ways of writing; any other is
 * the decimal mark. What fits neither is a date or a version, and what begins with a zero is a phone
 * number or a code.
 */
function readNumber(text: string, isInMillions = false): number | undefined {
  const parts = text.split(/[.,]/)
  const marks = text.replace(/\d/g, '')
  const [first = '', last = ''] = [parts[0], parts.at(-1)]
  const hasDecimals =
    marks !== '' &&
    (last.length !== 3 || first === '0' || marks[0] !== marks.at(-1) || (isInMillions && !marks[1]))
  const whole = hasDecimals ? parts.slice(0, -1) : parts
  const isGrouped =
    whole.length === 1 || (first.length <= 3 && whole.slice(1).every((group) => group.length === 3))
  if (!isGrouped || (first.length > 1 && first.startsWith('0'))) return undefined
  if (text.length - marks.length > MAX_DIGITS) return undefined
  return Number(whole.join('') + (hasDecimals ? `.${last}` : ''))
}

/** "12 000 000": one group alone must be "000", or a count would join the price behind it. */
function joinGroups(pieces: Piece[], at: number): { digits: string; next: number } {
  const first = textAt(pieces, at)
  let next = at + 1
  if (/^[1-9]\d{0,2}$/.test(first)) {
    const last = at + MAX_DIGITS / 3
    while (next < last && /^\d{3}$/.test(textAt(pieces, next)) && !pieces[next]?.isGlued) next++
    if (next === at + 2 && textAt(pieces, at + 1) !== '000') next--
  }
  const groups = pieces.slice(at, next).map((piece) => piece.text)
  return { digits: groups.join(''), next }
}

/**
 * A number below a thousand in words, "hai trăm ba mươi lăm" or "a hundred and twenty", or the words
 * that go on with a number in digits, as in "2 trăm".
 */
export function readWords(pieces: Piece[], at: number, digits = 0): Read | undefined {
  let total = 0
  let part = digits
  let next = at
  for (;;) {
    const isJoint = next > at && part >= 100 && JOINTS.has(textAt(pieces, next))
    const word = NUMERALS.get(textAt(pieces, isJoint ? next + 1 : next))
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
    } else if (!(part === 0.5 && word.plus === 1)) {
      break
    }
    next += isJoint ? 2 : 1
  }
  // "trăm rưỡi" is 150.
  if (part >= 100 && HALF.has(textAt(pieces, next))) return { value: part + 50, next: next + 1 }
  return next > at ? { value: total + part, next } : undefined
}

export interface Numeral extends Read {
  /** As it is written, for a number in digits. */
  digits?: string
}

/** "30", "12 000 000", "1.234,50", "ba mươi", "2 trăm" */
export function readNumeral(pieces: Piece[], at: number): Numeral | undefined {
  if (!pieces[at]?.isNumber) return readWords(pieces, at)
  const { digits, next } = joinGroups(pieces, at)
  const value = readNumber(digits, SCALES.get(textAt(pieces, next)) === 1e6)
  if (value === undefined) return undefined
  return readWords(pieces, next, value) ?? { value, next, digits }
}
