import type { NumberInText } from './numberInText.ts'

const hasCents = ({ digits }: NumberInText) => /[.,]\d{1,2}$/.test(digits)

const isSame = (one: number, other: number) => Math.abs(one - other) <= 1e-9 * Math.max(one, other)

/** Pairs are only formed from this many numbers, or a long text of numbers would block the server. */
const MAX_PAIRED = 20

/** Whether `make` gives this value for any two of the others. */
function isMade(
  value: number,
  others: readonly number[],
  make: (a: number, b: number) => number,
): boolean {
  const paired = others.slice(0, MAX_PAIRED)
  return paired.some((a, i) =>
    paired.some((b, j) => i !== j && a > 1 && b > 1 && isSame(make(a, b), value)),
  )
}

/** From 1 to 1,000 in halves of tens: "65k" and "65" are the same price in one country. */
const SIZES = 7

/** How large something is: a share of the sizes next to it. */
function spread(value: number): number[] {
  const size = 2 * Math.log10(Math.max(value >= 1000 ? value / 1000 : value, 1))
  return Array.from({ length: SIZES }, (_, at) =>
    Math.max(0, 1 - Math.abs(Math.min(size, SIZES - 1) - at)),
  )
}

/** What one costs if the number before counts them: "6 helmets 65" are a bargain, or not yet the sum. */
function spreadForOne(value: number, before: NumberInText | undefined): number[] {
  const count = before?.value ?? 0
  const isCount = Number.isInteger(count) && count > 1 && before?.digits === String(count)
  return isCount ? spread((value >= 1000 ? value / 1000 : value) / count) : Array(SIZES).fill(0)
}

/** So many figures `looksOf` gives. */
export const LOOKS = 30 + 2 * SIZES

/** How a number looks beside the others of its message, in figures around 0 and 1. */
export function looksOf(
  numbers: readonly NumberInText[],
  index: number,
  pieceCount: number,
): number[] {
  const own = numbers[index]
  if (!own) return []
  const { value, digits, currencies, at, next } = own
  const others = numbers.filter((number) => number !== own)
  const values = others.map((other) => other.value)
  const largest = Math.max(value, ...values)
  const looks = [
    true,
    currencies !== undefined,
    !digits,
    hasCents(own),
    values.every((other) => value >= other),
    values.every((other) => value <= other),
    numbers.length === 1,
    numbers.length === 2,
    numbers.length > 2,
    index === 0,
    index === numbers.length - 1,
    value <= 12,
    value <= 31,
    value % 5 === 0,
    Number.isInteger(value),
    at === 0,
    next >= pieceCount,
    others.some(hasCents),
    others.some((other) => other.currencies),
    others.some((other) => !other.digits),
    values.some((other) => isSame(other, value)),
    values.length > 1 &&
      isSame(
        values.reduce((sum, other) => sum + other, 0),
        value,
      ),
    isMade(value, values, (a, b) => a * b),
    isMade(value, values, (a, b) => a + b),
    isMade(value, values, (a, b) => a - b),
    values.some((other) => other > value && Number.isInteger(other / value)),
    /^(19|20)\d\d$/.test(digits),
  ].map(Number)
  const size = Math.min(Math.log10(value + 1), 9) / 3
  return [
    ...looks,
    size,
    Math.log10((value + 1) / (largest + 1)) / 3,
    Math.min(index, 4) / 4,
    ...spread(value),
    ...spreadForOne(value, numbers[index - 1]),
  ]
}
