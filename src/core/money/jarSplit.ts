import { sum, toAmount, toHundredths } from './hundredths.ts'
import { round } from './round.ts'
import { typeAmount, writeAmount } from './typedAmount.ts'

/** What the server proposes to put of an income into one jar. */
export interface JarProposal {
  type: string
  /** What the jar holds without this income. */
  initialAmount: number
  addAmount: number
}

/** What one jar gets of an income. */
export interface JarPart {
  type: string
  before: number
  /** A number as it was worked out, or a text as it is being typed. */
  add: number | string
  /** Of the income, as a whole number. */
  percent: number
}

export type SplitUnit = 'AMOUNT' | 'PERCENT'

const MAX_PERCENT_LENGTH = 3

/** Of all that was typed only what an income adds is kept: a jar may change in the meantime. */
export const keepParts = (proposed: readonly JarPart[], typed: readonly JarPart[]) =>
  proposed.map((part) => {
    const { add, percent } = typed.find(({ type }) => type === part.type) ?? part
    return { ...part, add, percent }
  })

const percentOf = (amount: number, income: number) => (income ? (amount / income) * 100 : 0)

const sumPercents = (parts: readonly JarPart[]) =>
  parts.reduce((total, { percent }) => total + percent, 0)

const addedHundredths = (parts: readonly JarPart[]) =>
  sum(parts.map((part) => toHundredths(part.add)))

export const addedAmount = (parts: readonly JarPart[]) => toAmount(addedHundredths(parts))

export const addedPercent = sumPercents

export const amountAfter = ({ before, add }: JarPart) =>
  toAmount(toHundredths(before) + toHundredths(add))

/** The last jar's percentage is what the others leave of a hundred, as long as they do. */
export function readProposal(proposal: readonly JarProposal[], income: number): JarPart[] {
  const parts = proposal.map(({ type, initialAmount, addAmount }) => ({
    type,
    before: initialAmount,
    add: addAmount,
    percent: Math.round(percentOf(addAmount, income)),
  }))
  const others = sumPercents(parts.slice(0, -1))
  return parts.map((part, index) =>
    index === parts.length - 1 ? { ...part, percent: Math.max(100 - others, 0) } : part,
  )
}

/** What the next key is added to. */
export const typedText = ({ add }: JarPart) => (typeof add === 'number' ? writeAmount(add) : add)

interface JarTyping {
  key: string
  /** The key is the first one since the jar was tapped. */
  isFirst?: boolean
  unit: SplitUnit
  income: number
}

/** An income with cents leaves a jar a little beside the percentage that completes the hundred. */
function typePartAmount(
  part: JarPart,
  { key, isFirst, income }: JarTyping,
  others: readonly JarPart[],
): JarPart {
  const add = typeAmount(typedText(part), key, isFirst)
  if (add === typedText(part)) return part
  const percent = Math.round(percentOf(Number(add), income))
  const percentLeft = 100 - sumPercents(others)
  const completes =
    !Number.isInteger(income) && percentLeft >= 0 && Math.abs(percent - percentLeft) <= 1
  return { ...part, add, percent: completes ? percentLeft : percent }
}

function typePartPercent(
  part: JarPart,
  { key, isFirst, income }: JarTyping,
  others: readonly JarPart[],
): JarPart {
  const percent = Math.round(Number(typeAmount(String(part.percent), key, isFirst)))
  const completes = percent + sumPercents(others) === 100
  const add = completes
    ? toAmount(Math.max(toHundredths(income) - addedHundredths(others), 0))
    : round((income * percent) / 100, 2)
  return { ...part, percent, add }
}

/** The split after a key was typed into one jar; the same list when the key is refused. */
export function typeIntoJar(
  parts: readonly JarPart[],
  index: number,
  typing: JarTyping,
): readonly JarPart[] {
  const part = parts[index]
  if (!part) return parts
  const others = parts.filter((_, other) => other !== index)
  const type = typing.unit === 'AMOUNT' ? typePartAmount : typePartPercent
  const typed = type(part, typing, others)
  if (String(typed.percent).length > MAX_PERCENT_LENGTH) return parts
  return parts.map((other) => (other === part ? typed : other))
}

export type SplitTotalError = 'MORE_THAN_INCOME' | 'LOWER_THAN_INCOME'

export function findTotalError(parts: readonly JarPart[], income: number): SplitTotalError | null {
  const difference = addedHundredths(parts) - toHundredths(income)
  if (difference === 0) return null
  return difference > 0 ? 'MORE_THAN_INCOME' : 'LOWER_THAN_INCOME'
}
