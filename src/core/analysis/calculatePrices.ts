import { getMoneyValue } from './findNumbers.ts'
import type { NumberInText } from './numberInText.ts'
import type { NumberPrediction } from './runModel.ts'

export interface PaidPrice {
  /** The index of its number. */
  index: number
  value: number
  /** Positive if the payment is probably income, negative if it is probably an expense. */
  incomeScore: number
  /** Whether the number is probably money, even if the message reports no payment. */
  isLikely: boolean
}

/** A number gets a role if its probability is higher than this. */
const MIN_PROBABILITY = 0.5

/** Increases the probability that a price is per item, because many users omit the word "each". */
const EACH_FACTOR = 1.5

/** Returns the probability that a number is a price, either for everything or per item. */
export const getPriceProbability = ({ roles: [, price = 0, each = 0] }: NumberPrediction): number =>
  price + each

/**
 * Subtracts a discount from a price. In "320k, 20 off", the discount is 20,000, because the price is in thousands.
 */
export const subtractDiscount = (price: number, discount: number): number =>
  price - (price >= 10_000 && discount < 1000 ? 1000 * discount : discount)

/**
 * Calculates the amounts that were paid from the roles of the numbers. "3 beers 5 each" is 15, and "paid with a 50,
 * got 13 back" is 37. The number that is most likely a price is always included.
 */
export function calculatePrices(
  numbers: readonly NumberInText[],
  predictions: readonly NumberPrediction[],
): PaidPrice[] {
  const all = predictions.map(({ roles, incomeScore }, index) => {
    const [, price = 0, each = 0, count = 0, less = 0, sharers = 0] = roles
    const number = numbers[index] as NumberInText
    const { value } = number
    return {
      index,
      value,
      worth: getMoneyValue(number),
      incomeScore,
      price,
      each,
      count,
      less,
      sharers,
    }
  })
  const minProbability = Math.min(
    MIN_PROBABILITY,
    Math.max(...all.map(({ price, each }) => price + each)),
  )
  const paid = all.filter(({ price, each }) => price + each >= minProbability)
  const others = all.filter((number) => !paid.includes(number))
  const counts = others.filter(({ value }) => Number.isInteger(value) && value > 1)
  const sharers = counts.find((number) => number.sharers > MIN_PROBABILITY)?.value ?? 1
  let less = others.reduce(
    (sum, number) => sum + (number.less > MIN_PROBABILITY ? number.worth : 0),
    0,
  )

  /**
   * Returns the quantity that belongs to a price. In "20 boxes 17 each, 50 bottles 6 each", it is the nearest
   * quantity.
   */
  function findQuantity(index: number): number {
    const certain = counts.filter(({ count }) => count > MIN_PROBABILITY)
    const [nearest] = certain.sort((a, b) => Math.abs(a.index - index) - Math.abs(b.index - index))
    const [likeliest] = counts.sort((a, b) => b.count - a.count)
    return (nearest ?? likeliest)?.value ?? 1
  }

  return paid.map(({ index, worth, incomeScore, price, each }) => {
    const sum = worth * (EACH_FACTOR * each > price ? findQuantity(index) : 1)
    const reduced = subtractDiscount(sum, less)
    if (reduced > 0) less = 0
    const value = (reduced > 0 ? reduced : sum) / sharers
    return { index, value, incomeScore, isLikely: price + each >= MIN_PROBABILITY }
  })
}
