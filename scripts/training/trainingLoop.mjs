// Several threads train the model together. Each batch is divided into slices, and each slice has its own gradient.
// The gradients are always added in the same order, so the result does not depend on the number of threads.
import { TABLES_START, WEIGHT_COUNT } from '../../src/core/analysis/modelLayout.ts'
import { addGradients } from './addGradients.mjs'
import { GradientQueue } from './backpropagation.mjs'
import { createRandom } from './random.mjs'
import { firstRow, ROWS, SLICES, tables } from './sharedMemory.mjs'

// Parameters of the AdamW optimizer
const BATCH_SIZE = 120
const LEARNING_RATE = 0.005
const WEIGHT_DECAY = 0.05
const BETA_1 = 0.9
const BETA_2 = 0.999

/** Blocks until all threads have called this. */
function waitForThreads({ barrier, threads }) {
  const generation = Atomics.load(barrier, 1)
  if (Atomics.add(barrier, 0, 1) + 1 < threads) {
    while (Atomics.load(barrier, 1) === generation) Atomics.wait(barrier, 1, generation)
    return
  }
  Atomics.store(barrier, 0, 0)
  Atomics.add(barrier, 1, 1)
  Atomics.notify(barrier, 1)
}

/** Updates a range of weights by their gradients, and resets these. */
function updateWeights({ weights, gradients, means, squares }, from, to, rate, step) {
  const meanScale = 1 / (1 - BETA_1 ** step)
  const squareScale = 1 / (1 - BETA_2 ** step)
  for (let at = from; at < to; at++) {
    let gradient = 0
    for (let slice = at; slice < gradients.length; slice += WEIGHT_COUNT) {
      gradient += gradients[slice]
      gradients[slice] = 0
    }
    means[at] = BETA_1 * means[at] + (1 - BETA_1) * gradient
    squares[at] = BETA_2 * squares[at] + (1 - BETA_2) * gradient * gradient
    const change = (means[at] * meanScale) / (Math.sqrt(squares[at] * squareScale) + 1e-8)
    weights[at] -= rate * (change + WEIGHT_DECAY * weights[at])
  }
}

/** Updates this thread's share of the layers and of the table rows that have a gradient. */
function updateShare(shared, thread, rate, step) {
  const { threads, touchedRows } = shared
  const getStart = (index) => Math.floor((TABLES_START * index) / threads)
  updateWeights(shared, getStart(thread), getStart(thread + 1), rate, step)
  for (const table of tables) {
    for (let row = thread; row < table.rows; row += threads) {
      let isTouched = false
      for (let at = firstRow.get(table) + row; at < touchedRows.length; at += ROWS) {
        if (touchedRows[at]) isTouched = true
        touchedRows[at] = 0
      }
      const at = table.at + row * table.columns
      if (isTouched) updateWeights(shared, at, at + table.columns, rate, step)
    }
  }
}

/** Returns the learning rate from 0 to 1 for a progress from 0 to 1. It rises quickly and then falls slowly. */
function getRate(progress) {
  const WARM_UP = 0.15
  return progress < WARM_UP
    ? 0.04 + 0.48 * (1 - Math.cos((Math.PI * progress) / WARM_UP))
    : 0.5 * (1 + Math.cos((Math.PI * (progress - WARM_UP)) / (1 - WARM_UP)))
}

/** From this error on, a message is used in every round. */
const MAX_ERROR = 0.5
const MIN_SAMPLING_RATE = 0.2

/**
 * Returns the share of rounds in which a message is used. Messages that the model already reads correctly are used less
 * often, but with a larger gradient (importance sampling).
 */
export const getSamplingRate = (error) =>
  Math.min(1, Math.max(MIN_SAMPLING_RATE, error / MAX_ERROR))

/**
 * Runs one thread of the training. `planRound` returns the indexes of the round's messages, and
 * `createSample(index, random)` a random variant of a message.
 */
export function train(shared, thread, { rounds, seed, planRound, createSample, reportRound }) {
  const { threads, weights, gradients, touchedRows, takenSlices, errors } = shared
  const queue = new GradientQueue()
  let step = 0

  function processSlice(slice, round, indexes, batchStart) {
    const touchRow = (table, row) => {
      touchedRows[slice * ROWS + firstRow.get(table) + row] = 1
    }
    const sliceGradients = gradients.subarray(slice * WEIGHT_COUNT, (slice + 1) * WEIGHT_COUNT)
    const end = batchStart + (BATCH_SIZE * (slice + 1)) / SLICES
    for (let at = batchStart + (BATCH_SIZE * slice) / SLICES; at < end; at++) {
      const index = indexes[at]
      const random = createRandom(seed + 7919 * (round * errors.length + index))
      const scale = 1 / getSamplingRate(errors[index])
      const context = {
        weights,
        gradients: sliceGradients,
        queue,
        random,
        touchRow,
        scale,
        error: 0,
      }
      addGradients(context, createSample(index, random))
      errors[index] = context.error
    }
    queue.addTo(sliceGradients)
  }

  /** Takes the next slice of the batch. Each thread gets one number above the last slice, which ends its work. */
  const takeSlice = () => Atomics.add(takenSlices, 0, 1) - step * (SLICES + threads)

  for (let round = 0; round < rounds; round++) {
    const indexes = planRound()
    // The plan depends on the errors, which must not change before all threads have read them.
    waitForThreads(shared)
    for (let start = 0; start + BATCH_SIZE <= indexes.length; start += BATCH_SIZE) {
      for (let slice = takeSlice(); slice < SLICES; slice = takeSlice()) {
        processSlice(slice, round, indexes, start)
      }
      waitForThreads(shared)
      step++
      const progress = (round + (start + BATCH_SIZE) / indexes.length) / rounds
      updateShare(shared, thread, LEARNING_RATE * getRate(progress), step)
      waitForThreads(shared)
    }
    reportRound(round)
  }
}
