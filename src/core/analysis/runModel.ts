import { applyLayer } from './applyLayer.ts'
import type { ModelInput } from './createModelInput.ts'
import { applyGru, applyReluLayer, applySoftmax, joinStates, poolStates } from './modelLayers.ts'
import {
  EMBEDDING_SIZE,
  GRU_INPUT_SIZE,
  LAYERS,
  type Layer,
  STATE_SIZE,
  TABLES,
  TOKEN_FEATURES,
} from './modelLayout.ts'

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
export function createGruInput(
  weights: Float32Array,
  { ngrams, features }: ModelInput,
): Float32Array {
  const input = new Float32Array(ngrams.length * GRU_INPUT_SIZE)
  ngrams.forEach((rows, token) => {
    input.set(sumRows(weights, TABLES.ngrams, rows, 1 / rows.length), token * GRU_INPUT_SIZE)
    const tokenFeatures = features.subarray(token * TOKEN_FEATURES, (token + 1) * TOKEN_FEATURES)
    input.set(tokenFeatures, token * GRU_INPUT_SIZE + EMBEDDING_SIZE)
  })
  return input
}

/**
 * Creates the input for predictions about a number. It contains the GRU's state and the features at the number's
 * token.
 */
export function createNumberHeadInput(
  states: Float32Array,
  features: Float32Array,
  token: number,
): Float32Array {
  const input = new Float32Array(STATE_SIZE + TOKEN_FEATURES)
  input.set(states.subarray(token * STATE_SIZE, (token + 1) * STATE_SIZE))
  input.set(features.subarray(token * TOKEN_FEATURES, (token + 1) * TOKEN_FEATURES), STATE_SIZE)
  return input
}

export interface NumberPrediction {
  /** The probability of each role, in the order of `ROLES`. */
  roles: Float32Array
  /** Positive if the number is probably income, negative if it is probably an expense. */
  incomeScore: number
}

/** The model's predictions for a message. The probabilities are in the order of `KINDS` and `CATEGORIES`. */
export interface Predictions {
  kinds: Float32Array
  categories: Float32Array
  numbers: NumberPrediction[]
}

/** Applies the last layers of the neural network and adds the results of a linear model. Returns logits. */
function applyHead(
  weights: Float32Array,
  [hidden, output]: readonly [Layer, Layer],
  input: Float32Array,
  linear: Float32Array,
): Float32Array {
  const logits = applyLayer(weights, output, applyReluLayer(weights, hidden, input), 1)
  for (let at = 0; at < logits.length; at++) {
    logits[at] = (logits[at] as number) + (linear[at] as number)
  }
  return logits
}

/** Runs the model. */
export function runModel(weights: Float32Array, description: ModelInput): Predictions {
  const { features, bigrams, numberBigrams, numberTokens } = description
  const input = createGruInput(weights, description)
  const forward = applyGru(weights, 'forward', input)
  const backward = applyGru(weights, 'backward', input)
  const states = joinStates(forward.states, backward.states)
  const { vector } = poolStates(weights, LAYERS.attention[0], states)

  const linear = sumRows(weights, TABLES.bigrams, bigrams)
  const kinds = applyHead(weights, LAYERS.kind, vector, linear)
  const categories = applyHead(weights, LAYERS.category, vector, linear.subarray(kinds.length))
  const numbers = numberTokens.map((token, index) => {
    const numberLinear = sumRows(weights, TABLES.numberBigrams, numberBigrams[index] ?? [])
    const logits = applyHead(
      weights,
      LAYERS.number,
      createNumberHeadInput(states, features, token),
      numberLinear,
    )
    return { roles: applySoftmax(logits.subarray(0, -1)), incomeScore: logits.at(-1) as number }
  })
  return { kinds: applySoftmax(kinds), categories: applySoftmax(categories), numbers }
}
