import { apply } from './applyLayer.ts'
import type { Description } from './describeMessage.ts'
import { EMBEDDING, FEATURES, INPUT, LAYERS, type Layer, STATE, TABLES } from './netShape.ts'
import { applyRelu, concatenate, gru, pool, softmax } from './netSteps.ts'

/** Adds up the given rows of a table, and multiplies the sum by `factor`. */
export function sumRows(
  weights: Float32Array,
  { at, columns }: Layer,
  rows: readonly number[],
  factor = 1,
): Float32Array {
  const sum = new Float32Array(columns)
  for (const row of rows) {
    const from = at + row * columns
    for (let column = 0; column < columns; column++) {
      sum[column] = (sum[column] as number) + factor * (weights[from + column] as number)
    }
  }
  return sum
}

/** Creates the input of the GRU (gated recurrent unit). It contains the embedding and the features of each token. */
export function embed(weights: Float32Array, { ngrams, features }: Description): Float32Array {
  const input = new Float32Array(ngrams.length * INPUT)
  ngrams.forEach((rows, token) => {
    input.set(sumRows(weights, TABLES.ngrams, rows, 1 / rows.length), token * INPUT)
    const tokenFeatures = features.subarray(token * FEATURES, (token + 1) * FEATURES)
    input.set(tokenFeatures, token * INPUT + EMBEDDING)
  })
  return input
}

/**
 * Creates the input for predictions about a number. It contains the GRU's state and the features at the number's
 * token.
 */
export function lookAt(states: Float32Array, features: Float32Array, token: number): Float32Array {
  const input = new Float32Array(STATE + FEATURES)
  input.set(states.subarray(token * STATE, (token + 1) * STATE))
  input.set(features.subarray(token * FEATURES, (token + 1) * FEATURES), STATE)
  return input
}

export interface JudgedNumber {
  /** The probability of each role, in the order of `ROLES`. */
  roles: Float32Array
  /** Positive if the number is probably income, negative if it is probably an expense. */
  incomeScore: number
}

/** The model's predictions for a message. The probabilities are in the order of `KINDS` and `CATEGORIES`. */
export interface Judgement {
  kinds: Float32Array
  categories: Float32Array
  numbers: JudgedNumber[]
}

/** Applies the last layers of the neural network and adds the results of a linear model. Returns logits. */
function applyHead(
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

/** Runs the model. */
export function judge(weights: Float32Array, description: Description): Judgement {
  const { features, bigrams, numberBigrams, numberTokens } = description
  const input = embed(weights, description)
  const forward = gru(weights, 'forward', input)
  const backward = gru(weights, 'backward', input)
  const states = concatenate(forward.states, backward.states)
  const { vector } = pool(weights, LAYERS.attention[0], states)

  const linear = sumRows(weights, TABLES.bigrams, bigrams)
  const kinds = applyHead(weights, LAYERS.kind, vector, linear)
  const categories = applyHead(weights, LAYERS.category, vector, linear.subarray(kinds.length))
  const numbers = numberTokens.map((token, index) => {
    const numberLinear = sumRows(weights, TABLES.numberBigrams, numberBigrams[index] ?? [])
    const logits = applyHead(weights, LAYERS.number, lookAt(states, features, token), numberLinear)
    return { roles: softmax(logits.subarray(0, -1)), incomeScore: logits.at(-1) as number }
  })
  return { kinds: softmax(kinds), categories: softmax(categories), numbers }
}
