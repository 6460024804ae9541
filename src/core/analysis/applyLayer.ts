/*
 * Multiplies vectors by the weights of a dense layer and adds the biases, without an activation
 * function. The weights of a layer start at `at`, row after row, and its biases follow directly,
 * one for each row. `applyLayer` handles groups of four vectors itself and passes the remaining
 * ones to `applyLayerToVector`, which instead computes four rows at a time.
 */
import type { Layer } from './modelLayout.ts'

/**
 * Applies a dense layer to `count` vectors, which are stored one after another in `input`. Processes four vectors at
 * a time, so that the weights are read only once for all four. This halves the time.
 */
export function applyLayer(
  weights: Float32Array,
  layer: Layer,
  input: Float32Array,
  count: number,
): Float32Array {
  const { at, rows, columns } = layer
  const output = new Float32Array(count * rows)
  const biases = at + rows * columns
  let vector = 0
  for (; vector + 4 <= count; vector += 4) {
    // The start of each of the four vectors in `input`. With 3 columns and `vector` at 4, these
    // are 12, 15, 18 and 21.
    const [a, b, c, d] = [0, 1, 2, 3].map((next) => (vector + next) * columns) as Four
    for (let row = 0; row < rows; row++) {
      const from = at + row * columns
      // All four sums belong to the same row, so they start with the same bias.
      let one = weights[biases + row] as number
      let two = one
      let three = one
      let four = one
      for (let column = 0; column < columns; column++) {
        const weight = weights[from + column] as number
        one += weight * (input[a + column] as number)
        two += weight * (input[b + column] as number)
        three += weight * (input[c + column] as number)
        four += weight * (input[d + column] as number)
      }
      // The results of one vector lie together. With 2 rows, `vector` at 4 and `row` at 1, the
      // four sums go to 9, 11, 13 and 15.
      const to = vector * rows + row
      output[to] = one
      output[to + rows] = two
      output[to + 2 * rows] = three
      output[to + 3 * rows] = four
    }
  }
  for (; vector < count; vector++) {
    const single = input.subarray(vector * columns, (vector + 1) * columns)
    // `subarray` returns a view and not a copy, so the results land in `output`. The view reaches
    // to the end, but only its first `rows` values are written.
    applyLayerToVector(weights, layer, single, output.subarray(vector * rows))
  }
  return output
}

type Four = [number, number, number, number]

/** Applies a dense layer to one vector and writes the result to `output`. */
export function applyLayerToVector(
  weights: Float32Array,
  { at, rows, columns }: Layer,
  input: Float32Array,
  output: Float32Array,
) {
  const biases = at + rows * columns
  let row = 0
  for (; row + 4 <= rows; row += 4) {
    const a = at + row * columns
    const b = a + columns
    const c = b + columns
    const d = c + columns
    // Here the four sums belong to different rows, so each has its own bias.
    let one = weights[biases + row] as number
    let two = weights[biases + row + 1] as number
    let three = weights[biases + row + 2] as number
    let four = weights[biases + row + 3] as number
    for (let column = 0; column < columns; column++) {
      const value = input[column] as number
      one += (weights[a + column] as number) * value
      two += (weights[b + column] as number) * value
      three += (weights[c + column] as number) * value
      four += (weights[d + column] as number) * value
    }
    output[row] = one
    output[row + 1] = two
    output[row + 2] = three
    output[row + 3] = four
  }
  // Computes the last one to three rows if `rows` is not a multiple of four. The order of
  // additions is the same as above, bias first and then column by column, so that rounding does
  // not depend on the path.
  for (; row < rows; row++) {
    let sum = weights[biases + row] as number
    const from = at + row * columns
    for (let column = 0; column < columns; column++) {
      sum += (weights[from + column] as number) * (input[column] as number)
    }
    output[row] = sum
  }
}
