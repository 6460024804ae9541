import { sumHundredths, toAmount, toHundredths } from './hundredths.ts'
import { round } from './round.ts'
import { applyKeyToAmount, formatPlainAmount } from './typedAmount.ts'

/** How much of an income the server suggests to put into one jar (a budget category). */
export interface JarProposal {
  type: string
  /** The jar's balance without this income. */
  initialAmount: number
  addAmount: number
}

/** How much of an income the user puts into one jar (a budget category). */
export interface JarPart {
  type: string
  /** The jar's balance without this income. */
  before: number
  /** The amount to add: a number if it was calculated, or the text that the user is typing. */
  add: number | string
  /** The percentage of the income, as a whole number. */
  percent: number
}

export type SplitUnit = 'AMOUNT' | 'PERCENT'

const MAX_PERCENT_LENGTH = 3

/**
 * Keeps the amounts that the user typed when the server sends a new proposal. The proposal may contain new
 * balances of the jars.
 */
export const applyTypedAmounts = (
  proposedParts: readonly JarPart[],
  typedParts: readonly JarPart[],
) =>
  proposedParts.map((part) => {
    const { add, percent } = typedParts.find(({ type }) => type === part.type) ?? part
    return { ...part, add, percent }
  })

const toPercent = (amount: number, income: number) => (income ? (amount / income) * 100 : 0)

const sumPercents = (parts: readonly JarPart[]) =>
  parts.reduce((total, { percent }) => total + percent, 0)

const getAddedHundredths = (parts: readonly JarPart[]) =>
  sumHundredths(parts.map((part) => toHundredths(part.add)))

export const sumAddedAmounts = (parts: readonly JarPart[]) => toAmount(getAddedHundredths(parts))

export const sumAddedPercents = sumPercents

export const getBalanceAfterSplit = ({ before, add }: JarPart) =>
  toAmount(toHundredths(before) + toHundredths(add))

/**
 * Creates the editable split from the server's proposal. The last jar gets the remaining percentage, so that
 * rounded percentages add up to 100.
 */
export function createJarParts(proposal: readonly JarProposal[], income: number): JarPart[] {
  const parts = proposal.map(({ type, initialAmount, addAmount }) => ({
    type,
    before: initialAmount,
    add: addAmount,
    percent: Math.round(toPercent(addAmount, income)),
  }))
  const others = sumPercents(parts.slice(0, -1))
  return parts.map((part, index) =>
    index === parts.length - 1 ? { ...part, percent: Math.max(100 - others, 0) } : part,
  )
}

/** Returns the amount as the text that the user edits. */
export const formatJarAmount = ({ add }: JarPart) =>
  typeof add === 'number' ? formatPlainAmount(add) : add

interface JarKeyPress {
  key: string
  /** Whether this is the first key since the user selected the jar. */
  isFirst?: boolean
  unit: SplitUnit
  income: number
}

/**
 * Applies a key press to the amount of one jar. If the income has cents, rounded percentages could add up to 99
 * or 101. The jar that completes the total therefore gets the remaining percentage.
 */
function applyKeyToPartAmount(
  part: JarPart,
  { key, isFirst, income }: JarKeyPress,
  others: readonly JarPart[],
): JarPart {
  const add = applyKeyToAmount(formatJarAmount(part), key, isFirst)
  if (add === formatJarAmount(part)) return part
  const percent = Math.round(toPercent(Number(add), income))
  const percentLeft = 100 - sumPercents(others)
  const completesTotal =
    !Number.isInteger(income) && percentLeft >= 0 && Math.abs(percent - percentLeft) <= 1
  return { ...part, add, percent: completesTotal ? percentLeft : percent }
}

/**
 * Applies a key press to the percentage of one jar. The jar that completes 100% gets the exact remaining
 * amount.
 */
function applyKeyToPartPercent(
  part: JarPart,
  { key, isFirst, income }: JarKeyPress,
  others: readonly JarPart[],
): JarPart {
  const percent = Math.round(Number(applyKeyToAmount(String(part.percent), key, isFirst)))
  const completesTotal = percent + sumPercents(others) === 100
  const add = completesTotal
    ? toAmount(Math.max(toHundredths(income) - getAddedHundredths(others), 0))
    : round((income * percent) / 100, 2)
  return { ...part, percent, add }
}

/** Applies a key press to one jar and returns the new split. Returns the same list if the key is rejected. */
export function applyKeyToJar(
  parts: readonly JarPart[],
  index: number,
  keyPress: JarKeyPress,
): readonly JarPart[] {
  const part = parts[index]
  if (!part) return parts
  const others = parts.filter((_, other) => other !== index)
  const applyKey = keyPress.unit === 'AMOUNT' ? applyKeyToPartAmount : applyKeyToPartPercent
  const typed = applyKey(part, keyPress, others)
  if (String(typed.percent).length > MAX_PERCENT_LENGTH) return parts
  return parts.map((other) => (other === part ? typed : other))
}

export type SplitTotalError = 'MORE_THAN_INCOME' | 'LOWER_THAN_INCOME'

export function findSplitTotalError(
  parts: readonly JarPart[],
  income: number,
): SplitTotalError | null {
  const difference = getAddedHundredths(parts) - toHundredths(income)
  if (difference === 0) return null
  return difference > 0 ? 'MORE_THAN_INCOME' : 'LOWER_THAN_INCOME'
}
