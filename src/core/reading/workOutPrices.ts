import { worthOf } from './findNumbers.ts'
import type { JudgedNumber } from './judgeMessage.ts'
import type { NumberInText } from './numberInText.ts'

export interface Price {
  /** Of its number */
  index: number
  value: number
  income: number
  /** Money is likely, also where nothing else speaks for a payment. */
  isLikely: boolean
}

/** So likely a number must be money. */
const LIKELY = 0.5

/** People seldom say that a price is for each of several things, and mean it more often. */
const EACH = 1.5

/** How likely a number is a price, for one thing or for all. */
export const priceOf = ({ roles: [, price = 0, each = 0] }: JudgedNumber): number => price + each

/** Of "320k, 20 off" both are thousands. */
export const takeOff = (price: number, less: number): number =>
  price - (price >= 10_000 && less < 1000 ? 1000 * less : less)

/**
 * What was paid, by what each number is: "3 beers 5 each" are 15, and "paid with a 50, got 13 back"
 * 37. The likeliest number is a price in any case.
 */
export function workOutPrices(
  numbers: readonly NumberInText[],
  judged: readonly JudgedNumber[],
): Price[] {
  const all = judged.map(({ roles, income }, index) => {
    const [, price = 0, each = 0, count = 0, less = 0, sharers = 0] = roles
    const number = numbers[index] as NumberInText
    const { value } = number
    return { index, value, worth: worthOf(number), income, price, each, count, less, sharers }
  })
  const least = Math.min(LIKELY, Math.max(...all.map(({ price, each }) => price + each)))
  const paid = all.filter(({ price, each }) => price + each >= least)
  const others = all.filter((number) => !paid.includes(number))
  const counts = others.filter(({ value }) => Number.isInteger(value) && value > 1)
  const sharers = counts.find((number) => number.sharers > LIKELY)?.value ?? 1
  let less = others.reduce((sum, number) => sum + (number.less > LIKELY ? number.worth : 0), 0)

  /** "20 boxes 17 each, 50 bottles 6 each": the nearest of those that count. */
  function countOf(index: number): number {
    const certain = counts.filter(({ count }) => count > LIKELY)
    const [nearest] = certain.sort((a, b) => Math.abs(a.index - index) - Math.abs(b.index - index))
    const [likeliest] = counts.sort((a, b) => b.count - a.count)
    return (nearest ?? likeliest)?.value ?? 1
  }

  return paid.map(({ index, worth, income, price, each }) => {
    const sum = worth * (EACH * each > price ? countOf(index) : 1)
    const reduced = takeOff(sum, less)
    if (reduced > 0) less = 0
    const value = (reduced > 0 ? reduced : sum) / sharers
    return { index, value, income, isLikely: price + each >= LIKELY }
  })
}
