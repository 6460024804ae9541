// What the thread that lets others learn has to know as well: all else works on the memory that it hands them.
import { LAYERS, TABLES, WEIGHTS } from '../../src/core/reading/netShape.ts'
import { newRandom } from './random.mjs'

/** Each batch of messages has as many parts: small enough that no thread waits long for the others. */
export const SLICES = 12

export const tables = Object.values(TABLES)
export const ROWS = tables.reduce((sum, { rows }) => sum + rows, 0)
export const firstRow = new Map()
tables.reduce((sum, table) => {
  firstRow.set(table, sum)
  return sum + table.rows
}, 0)

/** So many floats each thread has for itself: of the longest messages that a slice may hold. */
const SCRATCH = 2 ** 20

const MOST_MESSAGES = 2 ** 18

/** What the threads have in common. */
export function newSharedMemory(threads) {
  const lengths = [WEIGHTS, SLICES * WEIGHTS, WEIGHTS, WEIGHTS, threads * SCRATCH]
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
    /** Of each slice the rows of tables that have a gradient. */
    touched: new Uint8Array(new SharedArrayBuffer(SLICES * ROWS)),
    barrier: new Int32Array(new SharedArrayBuffer(8)),
    /** How wrong the net was about each message, when it was last taught. */
    misses: new Float32Array(new SharedArrayBuffer(4 * MOST_MESSAGES)).fill(1),
    /** So many slices have been asked for. */
    asked: new Int32Array(new SharedArrayBuffer(4)),
  }
}

/** The weights with which learning begins. */
export function begin(weights, seed) {
  const random = newRandom(seed)
  const spread = ({ at, rows, columns }, range) => {
    for (let i = 0; i < rows * columns; i++) weights[at + i] = (2 * random() - 1) * range
  }
  for (const layer of Object.values(LAYERS).flat()) spread(layer, 1 / Math.sqrt(layer.columns))
  spread(TABLES.ngrams, 1)
}
