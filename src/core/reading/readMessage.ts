import { describe } from './describeMessage.ts'
import { worthOf } from './findNumbers.ts'
import { type JudgedNumber, judge } from './judgeMessage.ts'
import { CATEGORIES, KINDS } from './netShape.ts'
import type { NumberInText } from './numberInText.ts'
import { LEADS } from './numberWords.ts'
import { MAX_DIGITS } from './numerals.ts'
import type { Pieces } from './pieces.ts'
import { isJoint } from './scaledAmounts.ts'
import { sureOfDirection } from './toDirection.ts'
import { weightsFor } from './weightsFor.ts'
import { type Price, priceOf, workOutPrices } from './workOutPrices.ts'

export type MessageKind = (typeof KINDS)[number]

/** An amount of money in a text. `start` and `end` also include words such as "for" and "hết" (cost). */
export interface MoneyToken {
  type: 'MONEY'
  value: number
  /** The number as written. In "4 balls at 2.50 each", `price` is 2.5 and `value` is 10. */
  price: number
  start: number
  end: number
  /** The currencies that the text beside it may refer to, the most common first. */
  currencies?: readonly string[]
  /** Whether it has a unit such as "k" or "triệu" (million). */
  isScaled?: boolean
  /** The income score: positive for income, negative for an expense. */
  incomeScore: number
}

/** The analysis of a text by the model. */
export interface Reading {
  /** The probability of each kind. */
  kinds: Record<MessageKind, number>
  /** The probability of each category, if it is a payment. */
  categories: Record<(typeof CATEGORIES)[number], number>
  /** Whether the text reports a payment. */
  isPaid: boolean
  /** The amounts of money in the text, even if nothing was paid. */
  amounts: MoneyToken[]
  /** The amounts that were paid. If nothing was paid, the number that is most likely a price. */
  prices: MoneyToken[]
  /** The income score of the whole text. */
  incomeScore: number
}

const toRecord = <Name extends string>(names: readonly Name[], shares: Float32Array) =>
  Object.fromEntries(names.map((one, at) => [one, shares[at]])) as Record<Name, number>

/** Moves the start of a price before words such as "for", and before the lower amount of "50-60k". */
function extendStart(pieces: Pieces, from: number, previousEnd: number): number {
  let start = from
  while (start > previousEnd && LEADS.has(pieces.at(start - 1).text)) start--
  const isRange = start === from - 1 && start > previousEnd && isJoint(pieces, start)
  return isRange && pieces.at(start - 1).kind === 'number' ? start - 1 : start
}

/** Whether a number is money in any text: "50k", "50000", "$5". In "I owe An 50k", it was not paid. */
const isAlwaysMoney = ({ value, digits, currencies }: NumberInText) =>
  currencies !== undefined ||
  (!digits && value >= 1000) ||
  (/[.,]\d{3}$/.test(digits) && value >= 10_000)

/** The minimum probability that a text reports a payment. */
const MIN_PAYMENT_PROBABILITY = 0.5
/**
 * The minimum probability that all amounts are correct. Recording a wrong amount is worse than not understanding it.
 */
const MIN_CORRECT_PROBABILITY = 0.35
/** From this probability on, another number may be a price that is missing. Then nothing is recorded. */
const MAX_MISSED_PROBABILITY = 0.25

/** Returns the probability that the roles of all numbers and the directions of all prices are correct. */
function getConfidence(numbers: readonly JudgedNumber[], prices: readonly Price[]): number {
  const roleConfidence = numbers.reduce((product, { roles }) => product * Math.max(...roles), 1)
  return (
    roleConfidence * Math.min(1, ...prices.map(({ incomeScore }) => sureOfDirection(incomeScore)))
  )
}

const round = (value: number) => Number(value.toPrecision(MAX_DIGITS))

function toTokens(pieces: Pieces, numbers: readonly NumberInText[], prices: readonly Price[]) {
  let previousEnd = 0
  return prices.map(({ index, value, incomeScore }): MoneyToken => {
    const number = numbers[index] as NumberInText
    const from = extendStart(pieces, number.at, previousEnd)
    // At the start of a text, the price includes the word after it: "50 for lunch".
    const isBeforeLead = from === 0 && LEADS.has(pieces.at(number.next).text)
    previousEnd = isBeforeLead ? number.next + 1 : number.next
    return {
      type: 'MONEY',
      value: round(value),
      price: round(worthOf(number)),
      start: pieces.at(from).start,
      end: pieces.at(previousEnd - 1).end,
      ...(number.currencies && { currencies: number.currencies }),
      ...(number.isScaled && { isScaled: true }),
      incomeScore,
    }
  })
}

/** Whether a price is the total of those after it: "food 250k (meat 150k, fish 100k)". Then it is the only payment. */
function isTotal(price: Price | undefined, numbers: readonly NumberInText[], pieces: Pieces) {
  const number = numbers[price?.index ?? 0]
  const items = numbers.slice(numbers.indexOf(number as NumberInText) + 1).map(worthOf)
  const sum = items.reduce((all, item) => all + item, 0)
  return (
    items.length > 1 &&
    sum === price?.value &&
    /^([:(]|bao|gồm)$/.test(pieces.at(number?.next ?? 0).text)
  )
}

function analyze(text: string): Reading {
  const description = describe(text)
  const { pieces, numbers } = description
  const predictions = judge(weightsFor(description), description)
  const kinds = toRecord(KINDS, predictions.kinds)
  const incomeScore = Math.log(kinds.ADD_INCOME / kinds.ADD_EXPENSE)
  const allPrices = workOutPrices(numbers, predictions.numbers)
  const hasTotal = isTotal(allPrices[0], numbers, pieces)
  const paidPrices = hasTotal ? allPrices.slice(0, 1) : allPrices
  // For a single price, the direction of the whole text counts as well. "Got paid 900, rent 600" has two directions.
  const [first, ...others] = paidPrices
  if (first && !others.length) first.incomeScore = (first.incomeScore + incomeScore) / 2
  const prices = toTokens(pieces, numbers, paidPrices)
  const isMoney = (price?: Price) =>
    price?.isLikely || isAlwaysMoney(numbers[price?.index ?? 0] as NumberInText)
  // A text with nothing but an amount is a payment.
  const isAmountOnly = prices.some(
    ({ start, end }) => !/[\p{L}\d]/u.test(text.slice(0, start) + text.slice(end)),
  )
  const paymentProbability = kinds.ADD_INCOME + kinds.ADD_EXPENSE
  const relevantNumbers = predictions.numbers.filter((_, at) => !hasTotal || at === first?.index)
  const isCorrect =
    paymentProbability * getConfidence(relevantNumbers, paidPrices) > MIN_CORRECT_PROBABILITY
  const missedNumbers = numbers.filter((_, at) => {
    const prediction = predictions.numbers[at]
    const isPaidPrice = paidPrices.some(({ index }) => index === at)
    return prediction && priceOf(prediction) > MAX_MISSED_PROBABILITY && !isPaidPrice
  })
  const isComplete = hasTotal || !missedNumbers.some(isAlwaysMoney)
  // The model ignores the end of long texts. Users would not notice that payments are missing.
  const hasReadAllNumbers = numbers.length === predictions.numbers.length
  const isPaid =
    isAmountOnly ||
    (paidPrices.length > 0 &&
      paymentProbability > MIN_PAYMENT_PROBABILITY &&
      isCorrect &&
      hasReadAllNumbers &&
      isComplete)
  return {
    kinds,
    isPaid,
    categories: toRecord(CATEGORIES, predictions.categories),
    amounts: prices.filter((_, at) => isPaid || isMoney(paidPrices[at])),
    prices,
    incomeScore,
  }
}

/** The size of the cache. Each message is analyzed several times: by the rules, and then to record it. */
const MAX_CACHED = 20
const cache = new Map<string, Reading>()

/** Analyzes a text in English or Vietnamese. */
export function readMessage(text: string): Reading {
  const analysis = cache.get(text) ?? analyze(text)
  // Deleting the text first moves it to the end of the map, so that the first one is the oldest.
  cache.delete(text)
  cache.set(text, analysis)
  const [oldest] = cache.keys()
  if (cache.size > MAX_CACHED && oldest !== undefined) cache.delete(oldest)
  return analysis
}
