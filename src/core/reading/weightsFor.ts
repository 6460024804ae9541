import type { Description } from './describeMessage.ts'
import { learnedWeights } from './learnedWeights.ts'
import { LAYERS, type Layer, TABLES, WEIGHTS } from './netShape.ts'

// Each weight is a letter, from "(" for the lowest to "}" for the highest. The backslash is left out.
const LOWEST = '('.charCodeAt(0)
const LEFT_OUT = '\\'.charCodeAt(0)
/** So many steps it is from nothing to either end. */
export const HIGHEST = 42

/** The layers and then the tables, each with a step of its own from one letter to the next. */
export const PARTS: readonly Layer[] = [...Object.values(LAYERS).flat(), ...Object.values(TABLES)]

let weights: Float32Array | undefined
/** Where rows begin that have been unpacked. */
const unpacked = new Set<number>()

function unpack(target: Float32Array, part: Layer, from: number, count: number) {
  const { STEPS, WEIGHT_LETTERS } = learnedWeights()
  const step = Number(STEPS.split(' ')[PARTS.indexOf(part)])
  for (let at = from; at < from + count; at++) {
    const code = WEIGHT_LETTERS.charCodeAt(at)
    target[at] = (code - LOWEST - (code > LEFT_OUT ? 1 : 0) - HIGHEST) * step
  }
}

function unpackLayers(): Float32Array {
  const target = new Float32Array(WEIGHTS)
  for (const layer of Object.values(LAYERS).flat()) {
    unpack(target, layer, layer.at, layer.rows * (layer.columns + 1))
  }
  return target
}

/** The weights of the net. Of the tables only those rows are unpacked that have been asked for. */
export function weightsFor({ ngrams, bigrams, numberBigrams }: Description): Float32Array {
  weights ??= unpackLayers()
  for (const [table, rows] of [
    [TABLES.ngrams, ngrams.flat()],
    [TABLES.bigrams, bigrams],
    [TABLES.numberBigrams, numberBigrams.flat()],
  ] as const) {
    for (const row of rows) {
      const from = table.at + row * table.columns
      if (!unpacked.has(from)) unpack(weights, table, from, table.columns)
      unpacked.add(from)
    }
  }
  return weights
}
