import type { ModelInput } from './createModelInput.ts'
import { getEncodedWeights } from './loadModel.ts'
import { LAYERS, type Layer, TABLES, WEIGHT_COUNT } from './modelLayout.ts'

// Each weight is stored as one character, from "(" for the lowest value to "}" for the highest. The backslash is
// skipped, because it would have to be escaped.
const LOWEST = '('.charCodeAt(0)
const BACKSLASH = '\\'.charCodeAt(0)
/** The number of steps between 0 and the highest value. */
export const MAX_LEVEL = 42

/**
 * All layers and tables, in the order in which their weights are stored. Each has its own step between two
 * characters, because its weights have a different range.
 */
export const WEIGHT_PARTS: readonly Layer[] = [
  ...Object.values(LAYERS).flat(),
  ...Object.values(TABLES),
]

let weights: Float32Array | undefined
/** The start indexes of the table rows that have already been decoded. */
const decodedRows = new Set<number>()

function decode(target: Float32Array, part: Layer, from: number, count: number) {
  const { STEPS, WEIGHT_CHARACTERS } = getEncodedWeights()
  const step = Number(STEPS.split(' ')[WEIGHT_PARTS.indexOf(part)])
  for (let at = from; at < from + count; at++) {
    const code = WEIGHT_CHARACTERS.charCodeAt(at)
    target[at] = (code - LOWEST - (code > BACKSLASH ? 1 : 0) - MAX_LEVEL) * step
  }
}

function decodeLayers(): Float32Array {
  const target = new Float32Array(WEIGHT_COUNT)
  for (const layer of Object.values(LAYERS).flat()) {
    decode(target, layer, layer.at, layer.rows * (layer.columns + 1))
  }
  return target
}

/**
 * Returns the weights of the model. Decodes only the table rows that the message needs, because decoding all of them
 * would take too long.
 */
export function decodeWeights({ ngrams, bigrams, numberBigrams }: ModelInput): Float32Array {
  weights ??= decodeLayers()
  for (const [table, rows] of [
    [TABLES.ngrams, ngrams.flat()],
    [TABLES.bigrams, bigrams],
    [TABLES.numberBigrams, numberBigrams.flat()],
  ] as const) {
    for (const row of rows) {
      const from = table.at + row * table.columns
      if (!decodedRows.has(from)) decode(weights, table, from, table.columns)
      decodedRows.add(from)
    }
  }
  return weights
}
