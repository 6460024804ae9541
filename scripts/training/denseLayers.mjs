// The dense layers of the model and their gradients, in WebAssembly. `applyLayer` and `applyLayerToVector` replace those of
// src/core/analysis/applyLayer.ts, which run on phones.
import { workerData } from 'node:worker_threads'

const { memory, scratch, threads } = workerData.shared
const { multiply, addScaled } = new WebAssembly.Instance(workerData.matrixLoops, {
  env: { memory },
}).exports
const floats = new Float32Array(memory.buffer)

/**
 * The part of the shared memory in which this thread passes values to WebAssembly. The first value is always 1: the
 * gradient of the biases multiplies by it.
 */
const size = scratch.length / threads
const buffer = scratch.subarray(workerData.thread * size, (workerData.thread + 1) * size)
const INPUT = 1
buffer[0] = 1

const getPointer = (array, at = 0) => array.byteOffset + 4 * at

export function applyLayer(weights, { at, rows, columns }, input, count) {
  const outputAt = INPUT + count * columns
  buffer.set(input, INPUT)
  const matrix = getPointer(weights, at)
  const biases = weights.byteOffset / 4 + at + rows * columns
  for (let vector = 0; vector < count; vector++) {
    const output = getPointer(buffer, outputAt + vector * rows)
    floats.copyWithin(output / 4, biases, biases + rows)
    multiply(matrix, rows, 4 * columns, getPointer(buffer, INPUT + vector * columns), output)
  }
  return buffer.slice(outputAt, outputAt + count * rows)
}

export function applyLayerToVector(weights, layer, input, output) {
  output.set(applyLayer(weights, layer, input, 1))
}

/** Adds the gradient of a layer's input to `inputGradient`, given the gradient of its output. */
export function addInputGradient(weights, { at, rows, columns }, outputGradient, inputGradient) {
  const sumAt = INPUT + outputGradient.length
  buffer.set(outputGradient, INPUT)
  buffer.set(inputGradient, sumAt)
  for (let vector = 0; vector < outputGradient.length / rows; vector++) {
    const sum = getPointer(buffer, sumAt + vector * columns)
    const factors = getPointer(buffer, INPUT + vector * rows)
    addScaled(sum, 4 * columns, factors, 4, getPointer(weights, at), rows)
  }
  inputGradient.set(buffer.subarray(sumAt, sumAt + inputGradient.length))
}

/** Adds the gradient of a layer's weights, given `count` inputs and the gradients of their outputs. */
export function addWeightGradient(gradients, { at, rows, columns }, { gradient, input, count }) {
  const inputAt = INPUT + count * rows
  buffer.set(gradient.subarray(0, count * rows), INPUT)
  buffer.set(input.subarray(0, count * columns), inputAt)
  for (let row = 0; row < rows; row++) {
    const sum = getPointer(gradients, at + row * columns)
    const factors = getPointer(buffer, INPUT + row)
    addScaled(sum, 4 * columns, factors, 4 * rows, getPointer(buffer, inputAt), count)
  }
  const biases = getPointer(gradients, at + rows * columns)
  addScaled(biases, 4 * rows, getPointer(buffer), 0, getPointer(buffer, INPUT), count)
}
