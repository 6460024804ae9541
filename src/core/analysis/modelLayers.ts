import { applyLayer, applyLayerToVector } from './applyLayer.ts'
import { GRU_UNITS, LAYERS, type Layer, STATE_SIZE } from './modelLayout.ts'

// These functions also return their intermediate results, because training needs them for backpropagation.

const sigmoid = (value: number) => 1 / (1 + Math.exp(-value))

type Direction = 'forward' | 'backward'

/** The results of a GRU that has processed all tokens in one direction. */
interface GruPass {
  input: Float32Array
  direction: Direction
  states: Float32Array
  update: Float32Array
  reset: Float32Array
  candidate: Float32Array
  /** The contribution of the previous state to the candidate, before the reset gate is applied. */
  recalled: Float32Array
}

export function applyGru(
  weights: Float32Array,
  direction: Direction,
  input: Float32Array,
): GruPass {
  const [inputLayer, stateLayer] = LAYERS[direction]
  const count = input.length / inputLayer.columns
  const fromInput = applyLayer(weights, inputLayer, input, count)
  const [states, update, reset, candidate, recalled] = Array.from(
    { length: 5 },
    () => new Float32Array(count * GRU_UNITS),
  ) as [Float32Array, Float32Array, Float32Array, Float32Array, Float32Array]
  const fromState = new Float32Array(3 * GRU_UNITS)
  let state: Float32Array = new Float32Array(GRU_UNITS)
  for (let step = 0; step < count; step++) {
    const token = direction === 'backward' ? count - 1 - step : step
    applyLayerToVector(weights, stateLayer, state, fromState)
    const gates = token * 3 * GRU_UNITS
    const to = token * GRU_UNITS
    for (let unit = 0; unit < GRU_UNITS; unit++) {
      const r = sigmoid((fromInput[gates + unit] as number) + (fromState[unit] as number))
      const z = sigmoid(
        (fromInput[gates + GRU_UNITS + unit] as number) + (fromState[GRU_UNITS + unit] as number),
      )
      const recall = fromState[2 * GRU_UNITS + unit] as number
      const n = Math.tanh((fromInput[gates + 2 * GRU_UNITS + unit] as number) + r * recall)
      reset[to + unit] = r
      update[to + unit] = z
      recalled[to + unit] = recall
      candidate[to + unit] = n
      states[to + unit] = n + z * ((state[unit] as number) - n)
    }
    state = states.subarray(to, to + GRU_UNITS)
  }
  return { input, direction, states, update, reset, candidate, recalled }
}

/** For each token, joins the states of both directions. */
export function joinStates(forward: Float32Array, backward: Float32Array): Float32Array {
  const states = new Float32Array(2 * forward.length)
  for (let from = 0; from < forward.length; from += GRU_UNITS) {
    states.set(forward.subarray(from, from + GRU_UNITS), 2 * from)
    states.set(backward.subarray(from, from + GRU_UNITS), 2 * from + GRU_UNITS)
  }
  return states
}

/** Converts logits to probabilities. Changes the given array. */
export function applySoftmax(logits: Float32Array): Float32Array {
  let highest = -Infinity
  for (const logit of logits) if (logit > highest) highest = logit
  let sum = 0
  for (let at = 0; at < logits.length; at++) {
    const part = Math.exp((logits[at] as number) - highest)
    logits[at] = part
    sum += part
  }
  for (let at = 0; at < logits.length; at++) logits[at] = (logits[at] as number) / sum
  return logits
}

interface Pooled {
  /** The average of all states, weighted by attention, followed by the maximum of each unit. */
  vector: Float32Array
  attention: Float32Array
  /** The index of the token at which each unit has its maximum. */
  highest: Uint16Array
}

/** Combines all states into one vector. */
export function poolStates(
  weights: Float32Array,
  attentionLayer: Layer,
  states: Float32Array,
): Pooled {
  const count = states.length / STATE_SIZE
  const attention = applySoftmax(applyLayer(weights, attentionLayer, states, count))
  const vector = new Float32Array(2 * STATE_SIZE).fill(-Infinity, STATE_SIZE)
  const highest = new Uint16Array(STATE_SIZE)
  for (let token = 0; token < count; token++) {
    const share = attention[token] as number
    for (let unit = 0; unit < STATE_SIZE; unit++) {
      const value = states[token * STATE_SIZE + unit] as number
      vector[unit] = (vector[unit] as number) + share * value
      if (value > (vector[STATE_SIZE + unit] as number)) {
        vector[STATE_SIZE + unit] = value
        highest[unit] = token
      }
    }
  }
  return { vector, attention, highest }
}

/** Applies a dense layer with ReLU. */
export function applyReluLayer(
  weights: Float32Array,
  layer: Layer,
  input: Float32Array,
): Float32Array {
  const output = applyLayer(weights, layer, input, 1)
  for (let at = 0; at < output.length; at++) if ((output[at] as number) < 0) output[at] = 0
  return output
}
