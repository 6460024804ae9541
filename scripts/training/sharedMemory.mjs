// The memory that the training threads share. The main thread creates it, so this module must not import
// denseLayers.mjs, which only works in a training thread.
import { LAYERS, TABLES, WEIGHT_COUNT } from '../../src/core/analysis/modelLayout.ts'
import { createRandom } from './random.mjs'

/** The parts of each batch. Threads take them one after another, so that none waits long for the others. */
export const SLICES = 12

export const tables = Object.values(TABLES)
export const ROWS = tables.reduce((sum, { rows }) => sum + rows, 0)
export const firstRow = new Map()
tables.reduce((sum, table) => {
  firstRow.set(table, sum)
  return sum + table.rows
}, 0)

/** The floats that each thread has for intermediate results. Enough for a slice of the longest messages. */
const SCRATCH_SIZE = 2 ** 20

const MAX_SOURCES = 2 ** 18

export function createSharedMemory(threads) {
  const lengths = [
    WEIGHT_COUNT,
    SLICES * WEIGHT_COUNT,
    WEIGHT_COUNT,
    WEIGHT_COUNT,
    threads * SCRATCH_SIZE,
  ]
  const size = 4 * lengths.reduce((sum, length) => sum + length, 0)
  const pages = Math.ceil(size / 65_536)
  const memory = new WebAssembly.Memory({ initial: pages, maximum: pages, shared: true })
  let end = 0
  const [weights, gradients, means, squares, scratch] = lengths.map((length) => {
    end += 4 * length
    return new Float32Array(memory.buffer, end - 4 * length, length)
  })
  return {
    threads,
    memory,
    weights,
    gradients,
    means,
    squares,
    scratch,
    /** For each slice, the table rows that have a gradient. */
    touchedRows: new Uint8Array(new SharedArrayBuffer(SLICES * ROWS)),
    barrier: new Int32Array(new SharedArrayBuffer(8)),
    /** The error of the model for each source when it was last used. */
    errors: new Float32Array(new SharedArrayBuffer(4 * MAX_SOURCES)).fill(1),
    /** How many slices the threads have taken so far. */
    takenSlices: new Int32Array(new SharedArrayBuffer(4)),
  }
}

/** Fills the weights with the random values with which the training starts. */
export function initializeWeights(weights, seed) {
  const random = createRandom(seed)
  const fill = ({ at, rows, columns }, range) => {
    for (let i = 0; i < rows * columns; i++) weights[at + i] = (2 * random() - 1) * range
  }
  for (const layer of Object.values(LAYERS).flat()) fill(layer, 1 / Math.sqrt(layer.columns))
  fill(TABLES.ngrams, 1)
}
