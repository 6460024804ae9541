// What the numbers of a message are, as its expected amounts tell.
import './appModules.mjs'
import { vary } from './messages.mjs'

const { findNumbers } = await import('../../src/core/reading/findNumbers.ts')
const { featuresOfNumber } = await import('../../src/core/reading/numberFeatures.ts')
const { Pieces } = await import('../../src/core/reading/pieces.ts')

export const NUMBER_KINDS = ['none', 'price', 'each', 'count']

/** In đồng nobody means single ones: "cf 20" are 20,000. */
const isWorth = (value, amount) =>
  [value, value * 1000].some((worth) => Math.abs(worth - amount) < 1e-6 * amount)

/** "4 balls at 2.50 each" for 10: what counts, and what each costs. */
function findFactors(numbers, kinds, amount) {
  const free = numbers.flatMap((_, at) => (kinds[at] === 'none' ? at : []))
  const pairs = free.flatMap((each) =>
    free
      .filter((count) => count !== each && Number.isInteger(numbers[count].value))
      .map((count) => ({ each, count })),
  )
  const fitting = pairs.filter(({ each, count }) =>
    isWorth(numbers[each].value * numbers[count].value, amount),
  )
  return fitting.sort((a, b) => numbers[b.each].value - numbers[a.each].value)[0]
}

function kindsOf(numbers, amounts) {
  const kinds = numbers.map(() => 'none')
  const left = amounts.filter((amount) => {
    const at = numbers.findIndex(({ value }, i) => kinds[i] === 'none' && isWorth(value, amount))
    if (at >= 0) kinds[at] = 'price'
    return at < 0
  })
  for (const amount of left) {
    const factors = findFactors(numbers, kinds, amount)
    // A message whose amounts are not to be found teaches nothing.
    if (!factors) return undefined
    kinds[factors.each] = 'each'
    kinds[factors.count] = 'count'
  }
  return kinds
}

/**
 * Nobody can say whether a number is money in "have I spent 100 yet": only what was paid teaches it, and what
 * people talk of besides.
 */
const TELLING = /^(ADD_|OTHER|SMALL_TALK)/

/** A sample for each number that stands in a message. */
export const numberSamples = (rows) =>
  rows
    .filter(({ kind, amounts }) => amounts && TELLING.test(kind))
    .flatMap(({ text, amounts }) =>
      vary(text).map((varied) => ({ text: varied, amounts, isVaried: varied !== text })),
    )
    .flatMap(({ text, amounts, isVaried }) => {
      const pieces = new Pieces(text)
      const numbers = findNumbers(pieces)
      const kinds = kindsOf(numbers, amounts) ?? []
      return kinds.map((kind, at) => ({
        kind,
        features: featuresOfNumber(numbers, at, pieces),
        isVaried,
      }))
    })
