// The two loops in which training spends most of its time. They are written in AssemblyScript because its SIMD
// instructions process four floats at once. Pointers, widths and strides are in bytes.

/** Returns `sum + a * b`. */
function addProduct(sum: v128, a: v128, b: v128): v128 {
  return f32x4.add(sum, f32x4.mul(a, b))
}

/** Adds a row times a vector to `output`. `sum` has the products of the columns before `row`. */
function addRow(output: usize, sum: v128, row: usize, vector: usize, end: usize): void {
  let first = f32x4.extract_lane(sum, 0)
  for (; vector < end; vector += 4) {
    first += load<f32>(row) * load<f32>(vector)
    row += 4
  }
  const half = load<f32>(output) + first + f32x4.extract_lane(sum, 1)
  store<f32>(output, half + f32x4.extract_lane(sum, 2) + f32x4.extract_lane(sum, 3))
}

/** Multiplies a matrix by a vector and adds the result to `output`. */
export function multiply(
  matrix: usize,
  rows: usize,
  width: usize,
  vector: usize,
  output: usize,
): void {
  const end = vector + width
  while (rows > 0) {
    // Four rows share each value that is read from the vector. The last rows are processed one by one.
    const isSingle = rows < 4
    const next: usize = isSingle ? 0 : width
    let a = f32x4.splat(0)
    let b = a
    let c = a
    let d = a
    let row = matrix
    let at = vector
    for (; at + 16 <= end; at += 16) {
      const values = v128.load(at)
      a = addProduct(a, values, v128.load(row))
      b = addProduct(b, values, v128.load(row + next))
      c = addProduct(c, values, v128.load(row + 2 * next))
      d = addProduct(d, values, v128.load(row + 3 * next))
      row += 16
    }
    addRow(output, a, row, at, end)
    if (!isSingle) {
      addRow(output + 4, b, row + next, at, end)
      addRow(output + 8, c, row + 2 * next, at, end)
      addRow(output + 12, d, row + 3 * next, at, end)
    }
    const count: usize = isSingle ? 1 : 4
    matrix += count * width
    output += count * 4
    rows -= count
  }
}

/** Adds one column of vectors to `sum`, each value multiplied by the factor of its vector. */
function addColumn(
  sum: usize,
  width: usize,
  factors: usize,
  stride: usize,
  column: usize,
  count: usize,
): void {
  let total = load<f32>(sum)
  for (let index: usize = 0; index < count; index++) {
    total += load<f32>(factors + index * stride) * load<f32>(column + index * width)
  }
  store<f32>(sum, total)
}

/** Adds vectors to `sum`, each multiplied by its factor. The factors are `stride` bytes apart. */
export function addScaled(
  sum: usize,
  width: usize,
  factors: usize,
  stride: usize,
  vectors: usize,
  count: usize,
): void {
  // Four vectors at a time, because each pass reads and writes the whole sum.
  for (; count >= 4; count -= 4) {
    const a = v128.load_splat<f32>(factors)
    const b = v128.load_splat<f32>(factors + stride)
    const c = v128.load_splat<f32>(factors + 2 * stride)
    const d = v128.load_splat<f32>(factors + 3 * stride)
    let at: usize = 0
    for (; at + 16 <= width; at += 16) {
      const vector = vectors + at
      let total = addProduct(v128.load(sum + at), a, v128.load(vector))
      total = addProduct(total, b, v128.load(vector + width))
      total = addProduct(total, c, v128.load(vector + 2 * width))
      total = addProduct(total, d, v128.load(vector + 3 * width))
      v128.store(sum + at, total)
    }
    for (; at < width; at += 4) addColumn(sum + at, width, factors, stride, vectors + at, 4)
    factors += 4 * stride
    vectors += 4 * width
  }
  for (let at: usize = 0; at < width; at += 4) {
    addColumn(sum + at, width, factors, stride, vectors + at, count)
  }
}
