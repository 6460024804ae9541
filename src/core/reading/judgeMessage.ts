import { apply } from './applyLayer.ts'
import type { Description } from './describeMessage.ts'
import { LOOKS } from './looksOf.ts'
import { INPUT, LAYERS, type Layer, READ, TABLES, WORD } from './netShape.ts'
import { consider, join, pass, sumUp, toShares } from './netSteps.ts'

/** Adds rows of a table to `sum`, all with the same share. */
export function addRows(
  weights: Float32Array,
  { at, columns }: Layer,
  rows: readonly number[],
  share: number,
  sum: Float32Array,
  sumAt: number,
) {
  for (const row of rows) {
    const from = at + row * columns
    for (let column = 0; column < columns; column++) {
      sum[sumAt + column] =
        (sum[sumAt + column] as number) + share * (weights[from + column] as number)
    }
  }
}

/** What the net is shown of each token. */
export function show(weights: Float32Array, { letters, looks }: Description): Float32Array {
  const input = new Float32Array(letters.length * INPUT)
  letters.forEach((rows, token) => {
    addRows(weights, TABLES.letters, rows, 1 / rows.length, input, token * INPUT)
    input.set(looks.subarray(token * (LOOKS + 1), (token + 1) * (LOOKS + 1)), token * INPUT + WORD)
  })
  return input
}

/** What is read at a number, and how it looks. */
export function lookAt(read: Float32Array, looks: Float32Array, token: number): Float32Array {
  const seen = new Float32Array(READ + LOOKS + 1)
  seen.set(read.subarray(token * READ, (token + 1) * READ))
  seen.set(looks.subarray(token * (LOOKS + 1), (token + 1) * (LOOKS + 1)), READ)
  return seen
}

export interface JudgedNumber {
  /** How likely it is of each role. */
  roles: Float32Array
  /** How much speaks for money that came in: nothing at 0, and less than nothing for money that went out. */
  income: number
}

/** How likely a message is of each kind, and a payment of each category. */
export interface Judgement {
  kinds: Float32Array
  categories: Float32Array
  numbers: JudgedNumber[]
}

export function judge(weights: Float32Array, description: Description): Judgement {
  const count = description.letters.length
  const input = show(weights, description)
  const { forwardInput, forwardState, backwardInput, backwardState } = LAYERS
  const forward = pass(weights, forwardInput, forwardState, input, count, false)
  const backward = pass(weights, backwardInput, backwardState, input, count, true)
  const read = join(forward.states, backward.states, count)
  const { whole } = sumUp(weights, LAYERS.attention, read, count)

  const ask = ([first, second]: readonly Layer[], seen: Float32Array) =>
    apply(weights, second as Layer, consider(weights, first as Layer, seen), 1)
  const kinds = ask(LAYERS.kind, whole)
  const categories = ask(LAYERS.category, whole)
  const said = new Float32Array(kinds.length + categories.length)
  addRows(weights, TABLES.sentencePairs, description.sentencePairs, 1, said, 0)
  for (let at = 0; at < kinds.length; at++) kinds[at] = (kinds[at] as number) + (said[at] as number)
  for (let at = 0; at < categories.length; at++) {
    categories[at] = (categories[at] as number) + (said[kinds.length + at] as number)
  }
  const numbers = description.numberTokens.map((token, index) => {
    const answers = ask(LAYERS.number, lookAt(read, description.looks, token))
    addRows(weights, TABLES.numberPairs, description.numberPairs[index] ?? [], 1, answers, 0)
    const income = answers[answers.length - 1] as number
    return { roles: toShares(answers.subarray(0, -1)), income }
  })
  return { kinds: toShares(kinds), categories: toShares(categories), numbers }
}
