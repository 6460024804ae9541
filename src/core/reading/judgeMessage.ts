import { apply } from './applyLayer.ts'
import type { Description } from './describeMessage.ts'
import { EMBEDDING, FEATURES, INPUT, LAYERS, type Layer, STATE, TABLES } from './netShape.ts'
import { applyRelu, concatenate, gru, pool, softmax } from './netSteps.ts'

/** The sum of rows of a table, each times `share`. */
export function sumRows(
  weights: Float32Array,
  { at, columns }: Layer,
  rows: readonly number[],
  share = 1,
): Float32Array {
  const sum = new Float32Array(columns)
  for (const row of rows) {
    const from = at + row * columns
    for (let column = 0; column < columns; column++) {
      sum[column] = (sum[column] as number) + share * (weights[from + column] as number)
    }
  }
  return sum
}

/** What the GRU is shown: the embedding of each token, and its features. */
export function embed(weights: Float32Array, { ngrams, features }: Description): Float32Array {
  const input = new Float32Array(ngrams.length * INPUT)
  ngrams.forEach((rows, token) => {
    input.set(sumRows(weights, TABLES.ngrams, rows, 1 / rows.length), token * INPUT)
    const own = features.subarray(token * FEATURES, (token + 1) * FEATURES)
    input.set(own, token * INPUT + EMBEDDING)
  })
  return input
}

/** What the head for numbers is shown: the state at the number's token, and its features. */
export function lookAt(states: Float32Array, features: Float32Array, token: number): Float32Array {
  const input = new Float32Array(STATE + FEATURES)
  input.set(states.subarray(token * STATE, (token + 1) * STATE))
  input.set(features.subarray(token * FEATURES, (token + 1) * FEATURES), STATE)
  return input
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

/** The logits of a head, to which the linear model adds its own. */
function classify(
  weights: Float32Array,
  [hidden, output]: readonly [Layer, Layer],
  input: Float32Array,
  linear: Float32Array,
): Float32Array {
  const logits = apply(weights, output, applyRelu(weights, hidden, input), 1)
  for (let at = 0; at < logits.length; at++) {
    logits[at] = (logits[at] as number) + (linear[at] as number)
  }
  return logits
}

/** The forward pass. */
export function judge(weights: Float32Array, description: Description): Judgement {
  const { features, bigrams, numberBigrams, numberTokens } = description
  const input = embed(weights, description)
  const forward = gru(weights, 'forward', input)
  const backward = gru(weights, 'backward', input)
  const states = concatenate(forward.states, backward.states)
  const { vector } = pool(weights, LAYERS.attention[0], states)

  const linear = sumRows(weights, TABLES.bigrams, bigrams)
  const kinds = classify(weights, LAYERS.kind, vector, linear)
  const categories = classify(weights, LAYERS.category, vector, linear.subarray(kinds.length))
  const numbers = numberTokens.map((token, index) => {
    const beside = sumRows(weights, TABLES.numberBigrams, numberBigrams[index] ?? [])
    const logits = classify(weights, LAYERS.number, lookAt(states, features, token), beside)
    return { roles: softmax(logits.subarray(0, -1)), income: logits.at(-1) as number }
  })
  return { kinds: softmax(kinds), categories: softmax(categories), numbers }
}
