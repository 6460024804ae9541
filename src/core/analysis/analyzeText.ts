import { calculatePrices, getPriceProbability, type PaidPrice } from './calculatePrices.ts'
import { createModelInput } from './createModelInput.ts'
import { decodeWeights } from './decodeWeights.ts'
import { getMoneyValue } from './findNumbers.ts'
import { getDirectionConfidence } from './getDirection.ts'
import { MESSAGE_KINDS, PAYMENT_CATEGORIES } from './modelLayout.ts'
import type { NumberInText } from './numberInText.ts'
import { PRICE_CONNECTORS } from './numberWords.ts'
import { MAX_DIGITS } from './parseNumeral.ts'
import { isNumberConnector } from './parseScaledAmount.ts'
import { type NumberPrediction, runModel } from './runModel.ts'
import type { TextPieces } from './textPieces.ts'

export type MessageKind = (typeof MESSAGE_KINDS)[number]

/**
 * An amount of money in a text. The text from `start` to `end` can include a word next to the amount, such as "for".
 */
export interface MoneyToken {
  type: 'MONEY'
  value: number
  /** The number as written. In "4 balls at 2.50 each", `price` is 2.5 and `value` is 10. */
  price: number
  start: number
  end: number
  /** The currencies that the text next to the amount may refer to, most common first. */
  currencies?: readonly string[]
  /** Whether the amount has a unit such as "k" or "triệu" (million). */
  isScaled?: boolean
  /** Positive if the amount is probably income, negative if it is probably an expense. */
  incomeScore: number
}

/** The analysis of a text by the model. */
export interface TextAnalysis {
  /** The probability of each kind. */
  kinds: Record<MessageKind, number>
  /** The probability of each category. Only useful if the text reports a payment. */
  categories: Record<(typeof PAYMENT_CATEGORIES)[number], number>
  /** Whether the text reports a payment. */
  isPaid: boolean
  /** The amounts of money in the text, even if nothing was paid. */
  amounts: MoneyToken[]
  /** The amounts that were paid. If the text reports no payment, this is the number that is most likely a price. */
  prices: MoneyToken[]
  /** The income score of the whole text. */
  incomeScore: number
}

const toRecord = <Name extends string>(names: readonly Name[], shares: Float32Array) =>
  Object.fromEntries(names.map((one, at) => [one, shares[at]])) as Record<Name, number>

/**
 * Returns the index at which a price starts, including words before it, such as "for", and the lower amount in
 * "50-60k".
 */
function extendStart(pieces: TextPieces, from: number, previousEnd: number): number {
  let start = from
  while (start > previousEnd && PRICE_CONNECTORS.has(pieces.at(start - 1).text)) start--
  const isRange = start === from - 1 && start > previousEnd && isNumberConnector(pieces, start)
  return isRange && pieces.at(start - 1).kind === 'number' ? start - 1 : start
}

/**
 * Whether a number is money in any text, such as "50k", "50000" and "$5". It is not always a payment, as in "I owe An
 * 50k".
 */
const isAlwaysMoney = ({ value, digits, currencies }: NumberInText) =>
  currencies !== undefined ||
  (!digits && value >= 1000) ||
  (/[.,]\d{3}$/.test(digits) && value >= 10_000)

/**
 * The minimum probability that a text reports a payment. It is low, because users see a wrong record on its card, but
 * easily overlook that a payment was not recorded.
 */
const MIN_PAYMENT_PROBABILITY = 0.3
/** The minimum probability that the text reports a payment and that all amounts are correct. */
const MIN_CORRECT_PROBABILITY = 0.15
/**
 * From this probability on, a number that was not recognized as a price may be one. Nothing is recorded then, because
 * a payment could be missing.
 */
const MAX_MISSED_PROBABILITY = 0.25

/**
 * Returns the probability that the model is right about the roles of all numbers, and about which prices are income.
 */
function getConfidence(numbers: readonly NumberPrediction[], prices: readonly PaidPrice[]): number {
  const roleConfidence = numbers.reduce((product, { roles }) => product * Math.max(...roles), 1)
  return (
    roleConfidence *
    Math.min(1, ...prices.map(({ incomeScore }) => getDirectionConfidence(incomeScore)))
  )
}

const round = (value: number) => Number(value.toPrecision(MAX_DIGITS))

function toTokens(
  pieces: TextPieces,
  numbers: readonly NumberInText[],
  prices: readonly PaidPrice[],
) {
  let previousEnd = 0
  return prices.map(({ index, value, incomeScore }): MoneyToken => {
    const number = numbers[index] as NumberInText
    const from = extendStart(pieces, number.at, previousEnd)
    // At the start of a text, the price includes the word after it: "50 for lunch".
    const isBeforeLead = from === 0 && PRICE_CONNECTORS.has(pieces.at(number.next).text)
    previousEnd = isBeforeLead ? number.next + 1 : number.next
    return {
      type: 'MONEY',
      value: round(value),
      price: round(getMoneyValue(number)),
      start: pieces.at(from).start,
      end: pieces.at(previousEnd - 1).end,
      ...(number.currencies && { currencies: number.currencies }),
      ...(number.isScaled && { isScaled: true }),
      incomeScore,
    }
  })
}

/**
 * Whether a price is the total of the prices after it, as in "food 250k (meat 150k, fish 100k)". It is then the only
 * payment.
 */
function isTotal(
  price: PaidPrice | undefined,
  numbers: readonly NumberInText[],
  pieces: TextPieces,
) {
  const number = numbers[price?.index ?? 0]
  const items = numbers.slice(numbers.indexOf(number as NumberInText) + 1).map(getMoneyValue)
  const sum = items.reduce((all, item) => all + item, 0)
  return (
    items.length > 1 &&
    sum === price?.value &&
    /^([:(]|bao|gồm)$/.test(pieces.at(number?.next ?? 0).text)
  )
}

/**
 * Whether a number is the day of a date, as in "mùng 5 đóng tiền nhà" (rent is due on the 5th). "1 ngày 15" is 15 a
 * day, and "ngày 15k" is money.
 */
const isDayOfMonth = ({ at, value, isScaled, currencies }: NumberInText, pieces: TextPieces) =>
  value <= 31 &&
  !isScaled &&
  !currencies &&
  /^(ngày|ngay|mùng|mung|mồng|mong)$/i.test(pieces.at(at - 1).text) &&
  pieces.at(at - 2).kind !== 'number'

function analyze(text: string): TextAnalysis {
  const description = createModelInput(text)
  const { pieces, numbers } = description
  const predictions = runModel(decodeWeights(description), description)
  const kinds = toRecord(MESSAGE_KINDS, predictions.kinds)
  const incomeScore = Math.log(kinds.ADD_INCOME / kinds.ADD_EXPENSE)
  const allPrices = calculatePrices(numbers, predictions.numbers)
  const hasTotal = isTotal(allPrices[0], numbers, pieces)
  const paidPrices = hasTotal ? allPrices.slice(0, 1) : allPrices
  // If there is only one price, also consider the score of the whole text. With several prices, each keeps its own
  // score: "got paid 900, rent 600" contains income and an expense.
  const [first, ...others] = paidPrices
  if (first && !others.length) first.incomeScore = (first.incomeScore + incomeScore) / 2
  const prices = toTokens(pieces, numbers, paidPrices)
  const isMoney = (price?: PaidPrice) =>
    price?.isLikely || isAlwaysMoney(numbers[price?.index ?? 0] as NumberInText)
  // A text that contains only an amount is a payment.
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
    return prediction && getPriceProbability(prediction) > MAX_MISSED_PROBABILITY && !isPaidPrice
  })
  const isComplete = hasTotal || !missedNumbers.some(isAlwaysMoney)
  // The model ignores the end of a long text. Record nothing in this case, because users would not notice that
  // payments are missing.
  const hasReadAllNumbers = numbers.length === predictions.numbers.length
  const isPaid =
    isAmountOnly ||
    (paidPrices.some(({ index }) => !isDayOfMonth(numbers[index] as NumberInText, pieces)) &&
      paymentProbability > MIN_PAYMENT_PROBABILITY &&
      isCorrect &&
      hasReadAllNumbers &&
      isComplete)
  return {
    kinds,
    isPaid,
    categories: toRecord(PAYMENT_CATEGORIES, predictions.categories),
    amounts: prices.filter((_, at) => isPaid || isMoney(paidPrices[at])),
    prices,
    incomeScore,
  }
}

/**
 * The maximum number of cached analyses. A message is analyzed several times, first to find its intents and then to
 * record it.
 */
const MAX_CACHED = 20
const cache = new Map<string, TextAnalysis>()

/** Analyzes a text in English or Vietnamese. */
export function analyzeText(text: string): TextAnalysis {
  const analysis = cache.get(text) ?? analyze(text)
  // Move the text to the end of the map, so that the first text is always the oldest.
  cache.delete(text)
  cache.set(text, analysis)
  const [oldest] = cache.keys()
  if (cache.size > MAX_CACHED && oldest !== undefined) cache.delete(oldest)
  return analysis
}
