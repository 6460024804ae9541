import { readDirection } from './incomeCues.ts'
import { featuresOf } from './sentenceFeatures.ts'
import { KINDS, STEP, WEIGHTS } from './sentenceWeights.ts'

export type SentenceKind = (typeof KINDS)[number]
type Shares = Record<SentenceKind, number>

/** Stands for a weight of nothing. */
const MIDDLE = 'N'.charCodeAt(0)

let table: Map<string, string> | undefined

/** Read at the first message: the app starts without it. */
function weightsOf(feature: string): string | undefined {
  table ??= new Map(
    WEIGHTS.trim()
      .split('\n')
      .map((line) => [line.slice(KINDS.length), line.slice(0, KINDS.length)]),
  )
  return table.get(feature)
}

/** How likely a sentence is of each kind, from 0 to 1, by what people's messages have taught. */
export function judgeSentence(marked: string): Shares {
  const sums = KINDS.map(() => 0)
  for (const feature of featuresOf(marked)) {
    const weights = weightsOf(feature)
    if (!weights) continue
    for (let at = 0; at < sums.length; at++) {
      sums[at] = (sums[at] ?? 0) + (weights.charCodeAt(at) - MIDDLE) * STEP
    }
  }
  const parts = sums.map(Math.exp)
  const all = parts.reduce((sum, part) => sum + part)
  return Object.fromEntries(KINDS.map((kind, at) => [kind, (parts[at] ?? 0) / all])) as Shares
}

/** How much must speak for an income, by what the cues say: most money goes out. */
const LEAST = { INCOME: -2, EXPENSE: 2, none: 1 }

/** How much speaks for an income: nothing at 0, and less than nothing for an expense. */
function weighIncome(marked: string): number {
  const { ADD_INCOME, ADD_EXPENSE } = judgeSentence(marked)
  return Math.log(ADD_INCOME / ADD_EXPENSE)
}

/**
 * Which way the money of a payment went. `whole` is the message that tells of it among others: "refund 12
 * from the shop and 8 from the bank".
 */
export function judgeDirection(marked: string, whole = marked): 'INCOME' | 'EXPENSE' {
  const weight = (weighIncome(marked) + weighIncome(whole)) / 2
  return weight > LEAST[readDirection(marked) ?? 'none'] ? 'INCOME' : 'EXPENSE'
}
