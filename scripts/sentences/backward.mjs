// The way back through the layers of the net.
import { LAYERS, UNITS } from '../../src/core/reading/netShape.ts'
import { addWeightGradient, applyBack } from './layers.mjs'

/** What the weights of the layers have been applied to, and the gradient of the outcome: many are added up at once. */
export class Tape {
  layers = new Map()

  add(layer, gradient, input, count) {
    const known = this.layers.get(layer) ?? {
      count: 0,
      gradient: new Float32Array(layer.rows * 64),
      input: new Float32Array(layer.columns * 64),
    }
    while (known.gradient.length < (known.count + count) * layer.rows) {
      for (const name of ['gradient', 'input']) {
        const larger = new Float32Array(2 * known[name].length)
        larger.set(known[name])
        known[name] = larger
      }
    }
    known.gradient.set(gradient.subarray(0, count * layer.rows), known.count * layer.rows)
    known.input.set(input, known.count * layer.columns)
    known.count += count
    this.layers.set(layer, known)
  }

  addTo(weightGradients) {
    for (const [layer, known] of this.layers) {
      addWeightGradient(weightGradients, layer, known)
      known.count = 0
    }
  }
}

/** Back through `gru`, by the gradient of its states. Adds that of its input to `inputGradient`. */
export function gruBack({ weights, tape }, pass, gradient, inputGradient) {
  const { input, direction, states, update, reset, candidate, recalled } = pass
  const [inputLayer, stateLayer] = LAYERS[direction]
  const isBackward = direction === 'backward'
  const count = states.length / UNITS
  const atInput = new Float32Array(count * 3 * UNITS)
  const atState = new Float32Array(count * 3 * UNITS)
  const before = new Float32Array(count * UNITS)
  let carried = new Float32Array(UNITS)
  for (let step = count - 1; step >= 0; step--) {
    const token = isBackward ? count - 1 - step : step
    const former = (isBackward ? token + 1 : token - 1) * UNITS
    const next = new Float32Array(UNITS)
    const gates = token * 3 * UNITS
    for (let unit = 0; unit < UNITS; unit++) {
      const at = token * UNITS + unit
      const state = step > 0 ? states[former + unit] : 0
      const z = update[at]
      const r = reset[at]
      const n = candidate[at]
      before[at] = state
      const own = gradient[at] + carried[unit]
      next[unit] = own * z
      const ofCandidate = own * (1 - z) * (1 - n * n)
      const ofReset = ofCandidate * recalled[at] * r * (1 - r)
      const ofUpdate = own * (state - n) * z * (1 - z)
      atInput[gates + unit] = ofReset
      atInput[gates + UNITS + unit] = ofUpdate
      atInput[gates + 2 * UNITS + unit] = ofCandidate
      atState[gates + unit] = ofReset
      atState[gates + UNITS + unit] = ofUpdate
      atState[gates + 2 * UNITS + unit] = ofCandidate * r
    }
    const ownGates = atState.subarray(gates, gates + 3 * UNITS)
    if (step > 0) applyBack(weights, stateLayer, ownGates, next)
    carried = next
  }
  tape.add(stateLayer, atState, before, count)
  tape.add(inputLayer, atInput, input, count)
  applyBack(weights, inputLayer, atInput, inputGradient)
}
