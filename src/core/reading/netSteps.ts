import { apply, applyOnce } from './applyLayer.ts'
import { HIDDEN, type Layer, READ } from './netShape.ts'

// The steps in which the net reads. What they leave behind is kept: learning goes the same way back.

const sigmoid = (value: number) => 1 / (1 + Math.exp(-value))

/** What became of a message in one direction, for each token. */
interface Passage {
  /** What was known behind each token. */
  states: Float32Array
  /** How much of what was known before goes on, how much of it is looked at for the new, and the new. */
  kept: Float32Array
  asked: Float32Array
  found: Float32Array
  /** What the state before said of the new. */
  recalled: Float32Array
}

/**
 * Reads the tokens one after the other, in either direction. After each, the state is a mixture of the one
 * before and of what the token adds to it.
 */
export function pass(
  weights: Float32Array,
  inputLayer: Layer,
  stateLayer: Layer,
  input: Float32Array,
  count: number,
  isBackward: boolean,
): Passage {
  const fromInput = apply(weights, inputLayer, input, count)
  const size = count * HIDDEN
  const [states, kept, asked, found, recalled] = Array.from(
    { length: 5 },
    () => new Float32Array(size),
  ) as [Float32Array, Float32Array, Float32Array, Float32Array, Float32Array]
  const fromState = new Float32Array(3 * HIDDEN)
  let state: Float32Array = new Float32Array(HIDDEN)
  for (let step = 0; step < count; step++) {
    const token = isBackward ? count - 1 - step : step
    const { at, rows, columns } = stateLayer
    applyOnce(weights, at, rows, columns, state, 0, fromState, 0)
    const gates = token * 3 * HIDDEN
    const to = token * HIDDEN
    for (let unit = 0; unit < HIDDEN; unit++) {
      const ask = sigmoid((fromInput[gates + unit] as number) + (fromState[unit] as number))
      const keep = sigmoid(
        (fromInput[gates + HIDDEN + unit] as number) + (fromState[HIDDEN + unit] as number),
      )
      const recall = fromState[2 * HIDDEN + unit] as number
      const find = Math.tanh((fromInput[gates + 2 * HIDDEN + unit] as number) + ask * recall)
      asked[to + unit] = ask
      kept[to + unit] = keep
      recalled[to + unit] = recall
      found[to + unit] = find
      states[to + unit] = find + keep * ((state[unit] as number) - find)
    }
    state = states.subarray(to, to + HIDDEN)
  }
  return { states, kept, asked, found, recalled }
}

/** Both directions side by side: what is known at each token of all that stands around it. */
export function join(forward: Float32Array, backward: Float32Array, count: number): Float32Array {
  const read = new Float32Array(count * READ)
  for (let token = 0; token < count; token++) {
    read.set(forward.subarray(token * HIDDEN, (token + 1) * HIDDEN), token * READ)
    read.set(backward.subarray(token * HIDDEN, (token + 1) * HIDDEN), token * READ + HIDDEN)
  }
  return read
}

/** In place */
export function toShares(scores: Float32Array): Float32Array {
  let highest = -Infinity
  for (const score of scores) if (score > highest) highest = score
  let sum = 0
  for (let at = 0; at < scores.length; at++) {
    const part = Math.exp((scores[at] as number) - highest)
    scores[at] = part
    sum += part
  }
  for (let at = 0; at < scores.length; at++) scores[at] = (scores[at] as number) / sum
  return scores
}

interface Summary {
  /** The mean of what was read, in which some tokens count more, and behind it what stood out most. */
  whole: Float32Array
  shares: Float32Array
  /** For each unit the token at which it stood out. */
  highest: Uint16Array
}

/** The message as one vector. */
export function sumUp(weights: Float32Array, attention: Layer, read: Float32Array, count: number) {
  const shares = toShares(apply(weights, attention, read, count))
  const whole = new Float32Array(2 * READ).fill(-Infinity, READ)
  const highest = new Uint16Array(READ)
  for (let token = 0; token < count; token++) {
    const share = shares[token] as number
    for (let unit = 0; unit < READ; unit++) {
      const value = read[token * READ + unit] as number
      whole[unit] = (whole[unit] as number) + share * value
      if (value > (whole[READ + unit] as number)) {
        whole[READ + unit] = value
        highest[unit] = token
      }
    }
  }
  return { whole, shares, highest } satisfies Summary
}

/** What a judge's first layer makes of something: nothing of it is below zero. */
export function consider(weights: Float32Array, layer: Layer, input: Float32Array): Float32Array {
  const made = apply(weights, layer, input, 1)
  for (let at = 0; at < made.length; at++) if ((made[at] as number) < 0) made[at] = 0
  return made
}
