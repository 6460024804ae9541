/*
 * Computes the gradients of a GRU pass by walking its steps from last to first. Weight gradients
 * are not computed on the way: the layer inputs and output gradients are copied into a queue,
 * which turns them into weight gradients when `addTo` is called.
 */
import { GRU_UNITS, LAYERS } from '../../src/core/analysis/modelLayout.ts'
import { addInputGradient, addWeightGradient } from './denseLayers.mjs'

/**
 * Collects the inputs of each layer with the gradients of their outputs. Computing the weight gradients of many inputs
 * at once is faster.
 */
export class GradientQueue {
  /**
   * Keyed by the layer object itself, so the same object must be passed each time.
   */
  layers = new Map()

  /**
   * Copies the values, so the caller may reuse its arrays. `input` must hold exactly `count`
   * vectors.
   */
  add(layer, gradient, input, count) {
    const queued = this.layers.get(layer) ?? {
      count: 0,
      gradient: new Float32Array(layer.rows * 64),
      input: new Float32Array(layer.columns * 64),
    }
    // Doubles the room until the new vectors fit: 200 vectors take it from 64 to 128 to 256.
    while (queued.gradient.length < (queued.count + count) * layer.rows) {
      for (const name of ['gradient', 'input']) {
        const larger = new Float32Array(2 * queued[name].length)
        larger.set(queued[name])
        queued[name] = larger
      }
    }
    queued.gradient.set(gradient.subarray(0, count * layer.rows), queued.count * layer.rows)
    queued.input.set(input, queued.count * layer.columns)
    queued.count += count
    this.layers.set(layer, queued)
  }

  /** Adds the weight gradients of all layers and empties the queue. */
  addTo(weightGradients) {
    for (const [layer, queued] of this.layers) {
      addWeightGradient(weightGradients, layer, queued)
      // The arrays stay allocated for the next round. Old values in them do no harm, as `count`
      // limits what is read.
      queued.count = 0
    }
  }
}

/**
 * Backpropagates through `gru`, given the gradient of its states. Adds the gradient of its input to `inputGradient`.
 */
export function backpropagateGru({ weights, queue }, pass, statesGradient, inputGradient) {
  const { input, direction, states, update, reset, candidate, recalled } = pass
  const [inputLayer, stateLayer] = LAYERS[direction]
  const isBackward = direction === 'backward'
  const count = states.length / GRU_UNITS
  const inputGatesGradient = new Float32Array(count * 3 * GRU_UNITS)
  const stateGatesGradient = new Float32Array(count * 3 * GRU_UNITS)
  const previousStates = new Float32Array(count * GRU_UNITS)
  /** The gradient that a state gets from the step after it. */
  let carried = new Float32Array(GRU_UNITS)
  for (let step = count - 1; step >= 0; step--) {
    // The backward pass reads the last token first: of 3 tokens, step 0 is token 2, and the state
    // before token 0 is that of token 1.
    const token = isBackward ? count - 1 - step : step
    const previousAt = (isBackward ? token + 1 : token - 1) * GRU_UNITS
    const previousGradient = new Float32Array(GRU_UNITS)
    const gates = token * 3 * GRU_UNITS
    for (let unit = 0; unit < GRU_UNITS; unit++) {
      const at = token * GRU_UNITS + unit
      // The first step has no state before it, and `previousAt` would lie outside the tokens.
      const previous = step > 0 ? states[previousAt + unit] : 0
      const z = update[at]
      const r = reset[at]
      const n = candidate[at]
      previousStates[at] = previous
      const gradient = statesGradient[at] + carried[unit]
      // The new state is `z * previous + (1 - z) * n`, so this share goes straight to the previous
      // state. The share through the gates is added after the loop.
      previousGradient[unit] = gradient * z
      // `1 - n * n` is the derivative of tanh, and `r * (1 - r)` and `z * (1 - z)` below are those
      // of the sigmoid gates.
      const candidateGradient = gradient * (1 - z) * (1 - n * n)
      const resetGradient = candidateGradient * recalled[at] * r * (1 - r)
      const updateGradient = gradient * (previous - n) * z * (1 - z)
      inputGatesGradient[gates + unit] = resetGradient
      inputGatesGradient[gates + GRU_UNITS + unit] = updateGradient
      inputGatesGradient[gates + 2 * GRU_UNITS + unit] = candidateGradient
      stateGatesGradient[gates + unit] = resetGradient
      stateGatesGradient[gates + GRU_UNITS + unit] = updateGradient
      // The reset gate scales what the state layer adds to the candidate, so its gradient has the
      // factor `r`, unlike that of the input layer.
      stateGatesGradient[gates + 2 * GRU_UNITS + unit] = candidateGradient * r
    }
    const tokenGates = stateGatesGradient.subarray(gates, gates + 3 * GRU_UNITS)
    if (step > 0) addInputGradient(weights, stateLayer, tokenGates, previousGradient)
    carried = previousGradient
  }
  queue.add(stateLayer, stateGatesGradient, previousStates, count)
  queue.add(inputLayer, inputGatesGradient, input, count)
  // Needs no order of steps, unlike the state layer, so all tokens are done at once.
  addInputGradient(weights, inputLayer, inputGatesGradient, inputGradient)
}
