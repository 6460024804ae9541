// The two loops in which learning spends its time, as WebAssembly: that reckons with four figures at once.

const get = (local) => [0x20, local]
const set = (local) => [0x21, local]
const constant = (value) => [0x41, signed(value)]
const ADD = 0x6a
const SUBTRACT = 0x6b
const IS_LESS = 0x49
const ADD_FLOAT = 0x92
const LOAD_FLOAT = [0x2a, 2, 0]
const STORE_FLOAT = [0x38, 2, 0]

// What follows is done to vectors of four floats.
const simd = (code, ...rest) => [0xfd, unsigned(code), rest]
/** By how many bytes they take: of 4 the other three floats are zero. */
const LOAD = { 16: (at) => simd(0, 2, unsigned(at)), 4: (at) => simd(92, 2, unsigned(at)) }
const STORE = { 16: (at) => simd(11, 2, unsigned(at)), 4: (at) => simd(90, 2, unsigned(at), 0) }
const LOAD_SPLAT = simd(9, 2, 0)
/** The sum lies below both factors on the stack. */
const MULTIPLY_ADD = [simd(230), simd(228)]
const ZERO = simd(12, Array(16).fill(0))
const lane = (index) => simd(31, index)

/** Numbers as they are written in a module, in groups of seven bits. */
function unsigned(value) {
  return value > 0x7f ? [(value & 0x7f) | 0x80, unsigned(value >>> 7)] : [value]
}
function signed(value) {
  const isLast = value >= -0x40 && value < 0x40
  return isLast ? [value & 0x7f] : [(value & 0x7f) | 0x80, signed(value >> 7)]
}

const range = (from, count) => Array.from({ length: count }, (_, index) => from + index)
const increase = (local, by) => [get(local), by, ADD, set(local)]
const repeatWhile = (condition, body) => [
  [0x02, 0x40, 0x03, 0x40],
  [condition, 0x45, 0x0d, 1],
  [body, 0x0c, 0],
  [0x0b, 0x0b],
]

/** `multiply(matrix, rows, width, vector, output)` adds a matrix times a vector to `output`. */
function multiply() {
  const [matrix, rows, width, vector, output, at, end] = range(0, 7)
  const places = range(7, 4)
  const sums = range(11, 4)
  const addProducts = (size, count) =>
    repeatWhile(
      [get(at), constant(size - 1), ADD, get(end), IS_LESS],
      [
        range(0, count).map((row) => [
          [get(sums[row]), get(at), LOAD[size](0), get(places[row]), LOAD[size](0)],
          [MULTIPLY_ADD, set(sums[row])],
          increase(places[row], constant(size)),
        ]),
        increase(at, constant(size)),
      ],
    )
  /** Several rows share what is read of the vector. */
  const takeRows = (count) =>
    repeatWhile(
      [constant(count - 1), get(rows), IS_LESS],
      [
        range(0, count).map((row) => [
          [ZERO, set(sums[row]), get(matrix), set(places[row])],
          increase(matrix, get(width)),
        ]),
        [get(vector), set(at), get(vector), get(width), ADD, set(end)],
        [addProducts(16, count), addProducts(4, count)],
        range(0, count).map((row) => [
          [get(output), get(output), LOAD_FLOAT],
          range(0, 4).map((index) => [get(sums[row]), lane(index), ADD_FLOAT]),
          [STORE_FLOAT, increase(output, constant(4))],
        ]),
        [get(rows), constant(count), SUBTRACT, set(rows)],
      ],
    )
  return { parameters: 5, integers: 6, vectors: 4, body: [takeRows(4), takeRows(1)] }
}

/**
 * `addScaled(sum, width, factors, stride, vectors, count)` adds vectors to `sum`, each times its factor. The factors
 * are `stride` bytes apart.
 */
function addScaled() {
  const [sum, width, factors, stride, vectors, count, rest, factor, at, left] = range(0, 10)
  const scale = 10
  const sums = range(11, 4)
  const takeColumns = (size, parts) =>
    repeatWhile(
      [constant(size * parts - 1), get(rest), IS_LESS],
      [
        range(0, parts).map((part) => [get(sum), LOAD[size](part * size), set(sums[part])]),
        [get(factors), set(factor), get(vectors), set(at), get(count), set(left)],
        repeatWhile(get(left), [
          [get(factor), LOAD_SPLAT, set(scale)],
          range(0, parts).map((part) => [
            [get(sums[part]), get(scale), get(at), LOAD[size](part * size), MULTIPLY_ADD],
            set(sums[part]),
          ]),
          [increase(factor, get(stride)), increase(at, get(width))],
          [get(left), constant(1), SUBTRACT, set(left)],
        ]),
        range(0, parts).map((part) => [get(sum), get(sums[part]), STORE[size](part * size)]),
        [increase(sum, constant(size * parts)), increase(vectors, constant(size * parts))],
        [get(rest), constant(size * parts), SUBTRACT, set(rest)],
      ],
    )
  const body = [get(width), set(rest), takeColumns(16, 4), takeColumns(16, 1), takeColumns(4, 1)]
  return { parameters: 6, integers: 4, vectors: 5, body }
}

const INTEGER = 0x7f
const VECTOR = 0x7b

const withLength = (part) => {
  const bytes = part.flat(Infinity)
  return [unsigned(bytes.length), bytes]
}
const list = (items) => [unsigned(items.length), items]
const name = (text) => withLength([...Buffer.from(text)])
const [TYPES, IMPORTS, FUNCTIONS, EXPORTS, CODE] = [1, 2, 3, 7, 10]
const section = (id, items) => [id, withLength(list(items))]

const MOST_PAGES = 65_536

/** The functions, at work on a memory that threads share. */
export function compile(memory) {
  const functions = Object.entries({ multiply: multiply(), addScaled: addScaled() })
  const bytes = [
    [0x00, 0x61, 0x73, 0x6d, 1, 0, 0, 0],
    section(
      TYPES,
      functions.map(([, { parameters }]) => [0x60, list(Array(parameters).fill(INTEGER)), 0]),
    ),
    section(IMPORTS, [[name(''), name('memory'), 2, 3, 1, unsigned(MOST_PAGES)]]),
    section(
      FUNCTIONS,
      functions.map((_, index) => index),
    ),
    section(
      EXPORTS,
      functions.map(([title], index) => [name(title), 0, index]),
    ),
    section(
      CODE,
      functions.map(([, { integers, vectors, body }]) =>
        withLength([
          list([
            [integers, INTEGER],
            [vectors, VECTOR],
          ]),
          body,
          0x0b,
        ]),
      ),
    ),
  ]
  const module = new WebAssembly.Module(Uint8Array.from(bytes.flat(Infinity)))
  return new WebAssembly.Instance(module, { '': { memory } }).exports
}
