import { KINDS } from './model.mjs'

export const STEP = 0.2

const MIDDLE = 'N'.charCodeAt(0)
const REACH = 12

/** What speaks less than this for or against any kind is left out. */
const LEAST = 0.7

/** The weights as text, a line for each feature: a letter for each kind, and then the feature. */
export function pack({ known, weights }) {
  const size = KINDS.length
  const lines = []
  for (const [feature, at] of known) {
    const own = Array.from(weights.slice(at * size, (at + 1) * size))
    // What speaks for all kinds alike says nothing.
    const mean = own.reduce((a, b) => a + b) / size
    const distances = own.map((weight) => weight - mean)
    if (distances.every((distance) => Math.abs(distance) < LEAST)) continue
    const letters = distances.map((distance) => {
      const steps = Math.round(distance / STEP)
      return String.fromCharCode(MIDDLE + Math.max(-REACH, Math.min(REACH, steps)))
    })
    lines.push(letters.join('') + feature)
  }
  const featureOf = (line) => line.slice(size)
  return `${lines.sort((a, b) => (featureOf(a) < featureOf(b) ? -1 : 1)).join('\n')}\n`
}
