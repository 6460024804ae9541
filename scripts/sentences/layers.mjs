// The dense layers of the net, forward and back, as quick as learning needs them. A phone applies them with
// src/core/reading/applyLayer.ts.
import { workerData } from 'node:worker_threads'
import { compile } from './simd.mjs'

const { memory, scratch, threads } = workerData.shared
const { multiply, addScaled } = compile(memory)
const floats = new Float32Array(memory.buffer)

/** What the loops work with has to lie in the common memory: behind a one, which stands for the input of biases. */
const room = scratch.length / threads
const own = scratch.subarray(workerData.own * room, (workerData.own + 1) * room)
const INPUT = 1
own[0] = 1

const placeOf = (array, at = 0) => array.byteOffset + 4 * at

export function apply(weights, { at, rows, columns }, input, count) {
  const outputAt = INPUT + count * columns
  own.set(input, INPUT)
  const matrix = placeOf(weights, at)
  const biases = weights.byteOffset / 4 + at + rows * columns
  for (let vector = 0; vector < count; vector++) {
    const output = placeOf(own, outputAt + vector * rows)
    floats.copyWithin(output / 4, biases, biases + rows)
    multiply(matrix, rows, 4 * columns, placeOf(own, INPUT + vector * columns), output)
  }
  return own.slice(outputAt, outputAt + count * rows)
}

export function applyOnce(weights, layer, input, output) {
  output.set(apply(weights, layer, input, 1))
}

/** Adds to `inputGradient` that of what a layer was applied to, by the gradient of its output. */
export function applyBack(weights, { at, rows, columns }, gradient, inputGradient) {
  const outputAt = INPUT + gradient.length
  own.set(gradient, INPUT)
  own.set(inputGradient, outputAt)
  for (let vector = 0; vector < gradient.length / rows; vector++) {
    const sum = placeOf(own, outputAt + vector * columns)
    const factors = placeOf(own, INPUT + vector * rows)
    addScaled(sum, 4 * columns, factors, 4, placeOf(weights, at), rows)
  }
  inputGradient.set(own.subarray(outputAt, outputAt + inputGradient.length))
}

/** Adds to the gradients of a layer's weights, by `count` vectors and the gradient of what became of each. */
export function addWeightGradient(gradients, { at, rows, columns }, { gradient, input, count }) {
  const inputAt = INPUT + count * rows
  own.set(gradient.subarray(0, count * rows), INPUT)
  own.set(input.subarray(0, count * columns), inputAt)
  for (let row = 0; row < rows; row++) {
    const sum = placeOf(gradients, at + row * columns)
    const factors = placeOf(own, INPUT + row)
    addScaled(sum, 4 * columns, factors, 4 * rows, placeOf(own, inputAt), count)
  }
  const biases = placeOf(gradients, at + rows * columns)
  addScaled(biases, 4 * rows, placeOf(own), 0, placeOf(own, INPUT), count)
}
