// The way back through the layers of the net: what each weight has to do with a miss.

/** What the weights of a layer have to do with what was missed behind it, for `count` vectors. */
function addGradient(gradient, { at, rows, columns }, missed, input, count) {
  const further = at + rows * columns
  for (let row = 0; row < rows; row++) {
    const to = at + row * columns
    let vector = 0
    let sum = 0
    for (; vector + 6 <= count; vector += 6) {
      const one = missed[vector * rows + row]
      const two = missed[(vector + 1) * rows + row]
      const three = missed[(vector + 2) * rows + row]
      const four = missed[(vector + 3) * rows + row]
      const five = missed[(vector + 4) * rows + row]
      const six = missed[(vector + 5) * rows + row]
      sum += one + two + three + four + five + six
      const a = vector * columns
      const b = a + columns
      const c = b + columns
      const d = c + columns
      const e = d + columns
      const f = e + columns
      for (let column = 0; column < columns; column++) {
        gradient[to + column] +=
          one * input[a + column] +
          two * input[b + column] +
          three * input[c + column] +
          four * input[d + column] +
          five * input[e + column] +
          six * input[f + column]
      }
    }
    for (; vector < count; vector++) {
      const one = missed[vector * rows + row]
      sum += one
      const a = vector * columns
      for (let column = 0; column < columns; column++)
        gradient[to + column] += one * input[a + column]
    }
    gradient[further + row] += sum
  }
}

/** Keeps what was missed behind each layer, and on what input, until many of them are added up at once. */
export class Misses {
  layers = new Map()

  add(layer, missed, input, count) {
    const known = this.layers.get(layer) ?? {
      count: 0,
      missed: new Float32Array(layer.rows * 64),
      input: new Float32Array(layer.columns * 64),
    }
    while (known.missed.length < (known.count + count) * layer.rows) {
      for (const name of ['missed', 'input']) {
        const larger = new Float32Array(2 * known[name].length)
        larger.set(known[name])
        known[name] = larger
      }
    }
    known.missed.set(
      missed.length === count * layer.rows ? missed : missed.subarray(0, count * layer.rows),
      known.count * layer.rows,
    )
    known.input.set(input, known.count * layer.columns)
    known.count += count
    this.layers.set(layer, known)
  }

  addTo(gradient) {
    for (const [layer, known] of this.layers) {
      addGradient(gradient, layer, known.missed, known.input, known.count)
      known.count = 0
    }
  }
}

/** What is missed in front of a layer by what is missed behind it, added to `output`. */
export function pullBack(
  weights,
  { at, rows, columns },
  missed,
  count,
  output,
  missedAt = 0,
  outputAt = 0,
) {
  for (let vector = 0; vector < count; vector++) {
    const from = missedAt + vector * rows
    const to = outputAt + vector * columns
    let row = 0
    for (; row + 4 <= rows; row += 4) {
      const a = missed[from + row]
      const b = missed[from + row + 1]
      const c = missed[from + row + 2]
      const d = missed[from + row + 3]
      const one = at + row * columns
      const two = one + columns
      const three = two + columns
      const four = three + columns
      for (let column = 0; column < columns; column++) {
        output[to + column] +=
          a * weights[one + column] +
          b * weights[two + column] +
          c * weights[three + column] +
          d * weights[four + column]
      }
    }
    for (; row < rows; row++) {
      const a = missed[from + row]
      const one = at + row * columns
      for (let column = 0; column < columns; column++)
        output[to + column] += a * weights[one + column]
    }
  }
}

/** Back through `pass`: adds to `missedInput` what was missed in front of it. */
export function passBack(weights, misses, layers, input, isBackward, passage, missed, missedInput) {
  const { inputLayer, stateLayer } = layers
  const { states, kept, asked, found, recalled } = passage
  const units = stateLayer.columns
  const count = states.length / units
  const atInput = new Float32Array(count * 3 * units)
  const atState = new Float32Array(count * 3 * units)
  const before = new Float32Array(count * units)
  let carried = new Float32Array(units)
  for (let step = count - 1; step >= 0; step--) {
    const token = isBackward ? count - 1 - step : step
    const former = (isBackward ? token + 1 : token - 1) * units
    const next = new Float32Array(units)
    const gates = token * 3 * units
    for (let unit = 0; unit < units; unit++) {
      const at = token * units + unit
      const state = step > 0 ? states[former + unit] : 0
      before[at] = state
      const miss = missed[at] + carried[unit]
      next[unit] = miss * kept[at]
      const missedFound = miss * (1 - kept[at]) * (1 - found[at] * found[at])
      const missedKept = miss * (state - found[at]) * kept[at] * (1 - kept[at])
      const missedAsked = missedFound * recalled[at] * asked[at] * (1 - asked[at])
      atInput[gates + unit] = missedAsked
      atInput[gates + units + unit] = missedKept
      atInput[gates + 2 * units + unit] = missedFound
      atState[gates + unit] = missedAsked
      atState[gates + units + unit] = missedKept
      atState[gates + 2 * units + unit] = missedFound * asked[at]
    }
    if (step > 0) pullBack(weights, stateLayer, atState, 1, next, gates)
    carried = next
  }
  misses.add(stateLayer, atState, before, count)
  misses.add(inputLayer, atInput, input, count)
  pullBack(weights, inputLayer, atInput, count, missedInput)
}
