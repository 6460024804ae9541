import type { NumberInText } from './numberInText.ts'

const hasCents = ({ digits }: NumberInText) => /[.,]\d{1,2}$/.test(digits)

const isSame = (one: number, other: number) => Math.abs(one - other) <= 1e-9 * Math.max(one, other)

/**
 * The maximum number of numbers that are combined in pairs. Without a limit, a long text full of numbers would block
 * the server.
 */
const MAX_PAIRED = 20

/**
 * Whether `calculate` returns this value for any two of the other numbers. For example, the value may be their sum.
 */
function isResult(
  value: number,
  others: readonly number[],
  calculate: (a: number, b: number) => number,
): boolean {
  const paired = others.slice(0, MAX_PAIRED)
  return paired.some((a, i) =>
    paired.some((b, j) => i !== j && a > 1 && b > 1 && isSame(calculate(a, b), value)),
  )
}

/** The number of size classes between 1 and 1,000. Each class is about three times as large as the previous one. */
const SIZES = 7

/**
 * Encodes a value by its distance from the two nearest size classes. "65k" is encoded like "65", because both can
 * mean the same in đồng.
 */
function encodeSize(value: number): number[] {
  const size = 2 * Math.log10(Math.max(value >= 1000 ? value / 1000 : value, 1))
  return Array.from({ length: SIZES }, (_, at) =>
    Math.max(0, 1 - Math.abs(Math.min(size, SIZES - 1) - at)),
  )
}

/** If the previous number is a quantity, encodes the price per item. For "6 helmets 65", this is 65 / 6. */
function encodeItemSize(value: number, before: NumberInText | undefined): number[] {
  const count = before?.value ?? 0
  const isCount = Number.isInteger(count) && count > 1 && before?.digits === String(count)
  return isCount ? encodeSize((value >= 1000 ? value / 1000 : value) / count) : Array(SIZES).fill(0)
}

/** The number of features that `createNumberFeatures` returns. */
export const NUMBER_FEATURES = 30 + 2 * SIZES

/**
 * Returns the features of a number: how it is written, how large it is, and how it relates to the other numbers of
 * the message.
 */
export function createNumberFeatures(
  numbers: readonly NumberInText[],
  index: number,
  pieceCount: number,
): number[] {
  const number = numbers[index]
  if (!number) return []
  const { value, digits, currencies, at, next } = number
  const others = numbers.filter((other) => other !== number)
  const values = others.map((other) => other.value)
  const largest = Math.max(value, ...values)
  const flags = [
    true,
    currencies !== undefined,
    !digits,
    hasCents(number),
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
    isResult(value, values, (a, b) => a * b),
    isResult(value, values, (a, b) => a + b),
    isResult(value, values, (a, b) => a - b),
    values.some((other) => other > value && Number.isInteger(other / value)),
    /^(19|20)\d\d$/.test(digits),
  ].map(Number)
  const size = Math.min(Math.log10(value + 1), 9) / 3
  return [
    ...flags,
    size,
    Math.log10((value + 1) / (largest + 1)) / 3,
    Math.min(index, 4) / 4,
    ...encodeSize(value),
    ...encodeItemSize(value, numbers[index - 1]),
  ]
}
