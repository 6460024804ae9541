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

/** An amount of money that stands in a text, from the character `start` to the one before `end`. */
export interface MoneyToken {
  type: 'MONEY'
  value: number
  /** What is written: of "4 balls at 2.50 each" the value is 10. */
  price: number
  start: number
  end: number
  /** What the currency beside it may be, the usual one first. */
  currencies?: readonly string[]
  /** A word tells how much it is worth: "30k", "2 triệu". */
  isScaled?: boolean
  /** How much speaks for money that came in: less than nothing for money that went out. */
  income: number
}

/** What a text says, by what people's messages have taught. */
export interface Reading {
  /** How likely it is of each kind, from 0 to 1. */
  kinds: Record<MessageKind, number>
  /** How likely a payment is for each category. */
  categories: Record<(typeof CATEGORIES)[number], number>
  /** Whether it tells of a payment. */
  isPaid: boolean
  /** What looks like money in it. */
  amounts: MoneyToken[]
  /** What was paid, if anything was: then the likeliest of its numbers is a price in any case. */
  prices: MoneyToken[]
  /** How much speaks for money that came in, as of an amount. */
  income: number
}

const toRecord = <Name extends string>(names: readonly Name[], shares: Float32Array) =>
  Object.fromEntries(names.map((one, at) => [one, shares[at]])) as Record<Name, number>

/** What leads to a price goes with it, and so does the lower end of "50-60k". */
function includeLead(pieces: Pieces, from: number, behind: number): number {
  let start = from
  while (start > behind && LEADS.has(pieces.at(start - 1).text)) start--
  const isRange = start === from - 1 && start > behind && isJoint(pieces, start)
  return isRange && pieces.at(start - 1).kind === 'number' ? start - 1 : start
}

/** "50k", "50000" and "$5" are money also where nobody has paid it: "I owe An 50k". */
const isSurelyMoney = ({ value, digits, currencies }: NumberInText) =>
  currencies !== undefined ||
  (!digits && value >= 1000) ||
  (/[.,]\d{3}$/.test(digits) && value >= 10_000)

/** So likely something must have been paid. */
const PAID = 0.5
/** And so likely all that is recorded of it must be right: a wrong amount is worse than "I didn't get that". */
const RIGHT = 0.35

/** So likely money that is left out was paid as well: half of what was paid is a wrong amount, too. */
const LEFT_OUT = 0.25

/** How likely the numbers are what they are taken for, and the money went where it seems to. */
function weighPrices(numbers: readonly JudgedNumber[], prices: readonly Price[]): number {
  const roles = numbers.reduce((product, { roles }) => product * Math.max(...roles), 1)
  return roles * Math.min(1, ...prices.map(({ income }) => sureOfDirection(income)))
}

const round = (value: number) => Number(value.toPrecision(MAX_DIGITS))

function toTokens(pieces: Pieces, numbers: readonly NumberInText[], prices: readonly Price[]) {
  let behind = 0
  return prices.map(({ index, value, income }): MoneyToken => {
    const number = numbers[index] as NumberInText
    const from = includeLead(pieces, number.at, behind)
    // "50 for lunch"
    const isFollowed = from === 0 && LEADS.has(pieces.at(number.next).text)
    behind = isFollowed ? number.next + 1 : number.next
    return {
      type: 'MONEY',
      value: round(value),
      price: round(worthOf(number)),
      start: pieces.at(from).start,
      end: pieces.at(behind - 1).end,
      ...(number.currencies && { currencies: number.currencies }),
      ...(number.isScaled && { isScaled: true }),
      income,
    }
  })
}

/** "Đi chợ 215k: cá 90k, thịt 80k, rau 45k" is one payment, and so is "food 250k (meat 150k, fish 100k)". */
function isTotal(total: Price | undefined, numbers: readonly NumberInText[], pieces: Pieces) {
  const own = numbers[total?.index ?? 0]
  const items = numbers.slice(numbers.indexOf(own as NumberInText) + 1).map(worthOf)
  const sum = items.reduce((all, item) => all + item, 0)
  return (
    items.length > 1 &&
    sum === total?.value &&
    /^([:(]|bao|gồm)$/.test(pieces.at(own?.next ?? 0).text)
  )
}

function read(text: string): Reading {
  const description = describe(text)
  const { pieces, numbers } = description
  const judgement = judge(weightsFor(description), description)
  const kinds = toRecord(KINDS, judgement.kinds)
  const income = Math.log(kinds.ADD_INCOME / kinds.ADD_EXPENSE)
  const judgedNumbers = judgement.numbers
  const worked = workOutPrices(numbers, judgedNumbers)
  // What its items are, the sum has told.
  const isSummedUp = isTotal(worked[0], numbers, pieces)
  const found = isSummedUp ? worked.slice(0, 1) : worked
  const judged = judgedNumbers.filter((_, at) => !isSummedUp || at === found[0]?.index)
  // Of "got paid 900, rent 600" each goes its own way; of a single one the sentence tells as well.
  const [only, ...others] = found
  if (only && !others.length) only.income = (only.income + income) / 2
  const prices = toTokens(pieces, numbers, found)
  const isMoney = (price?: Price) =>
    price?.isLikely || isSurelyMoney(numbers[price?.index ?? 0] as NumberInText)
  // An amount alone is one that was paid.
  const isAlone = prices.some(
    ({ start, end }) => !/[\p{L}\d]/u.test(text.slice(0, start) + text.slice(end)),
  )
  const paid = kinds.ADD_INCOME + kinds.ADD_EXPENSE
  const isRight = paid * weighPrices(judged, found) > RIGHT
  const leftOut = numbers.filter((_, at) => {
    const number = judgedNumbers[at]
    return number && priceOf(number) > LEFT_OUT && !found.some(({ index }) => index === at)
  })
  const isComplete = isSummedUp || !leftOut.some(isSurelyMoney)
  // Of a list that is too long nobody would notice what is missing.
  const isWhole = numbers.length === judgedNumbers.length
  const isPaid = isAlone || (found.length > 0 && paid > PAID && isRight && isWhole && isComplete)
  return {
    kinds,
    isPaid,
    categories: toRecord(CATEGORIES, judgement.categories),
    amounts: prices.filter((_, at) => isPaid || isMoney(found[at])),
    prices,
    income,
  }
}

/** So many texts are remembered: a message is asked about by the rules, and then by whoever records it. */
const REMEMBERED = 20
const known = new Map<string, Reading>()

/** Reads a text as people write and say it in English and Vietnamese. */
export function readMessage(text: string): Reading {
  const reading = known.get(text) ?? read(text)
  known.delete(text)
  known.set(text, reading)
  const [oldest] = known.keys()
  if (known.size > REMEMBERED && oldest !== undefined) known.delete(oldest)
  return reading
}
