/*
 * Quantizes the weights part by part and writes them as TypeScript source, one character per
 * weight. Each part has its own step, taken from its largest absolute weight, so a part of small
 * weights keeps its precision.
 */
import { writeFileSync } from 'node:fs'
import { HIGHEST, PARTS } from '../../src/core/reading/weightsFor.ts'
import { fileOf } from './messages.mjs'

const LOWEST = '('.charCodeAt(0)
const LEFT_OUT = '\\'.charCodeAt(0)

/** Writes what was learned as a module of the app, in which each weight is a letter: see `weightsFor`. */
export function writeWeights(weights, file = fileOf('../../src/core/reading/netWeights.ts')) {
  const letters = Buffer.alloc(weights.length)
  const steps = PARTS.map(({ at }, index) => {
    const end = PARTS[index + 1]?.at ?? weights.length
    const largest = weights
      .subarray(at, end)
      .reduce((most, one) => Math.max(most, Math.abs(one)), 0)
    // A part with nothing but zeros would give the step 0 and then NaN levels, so it gets 1.
    const step = Number((largest / HIGHEST).toPrecision(4)) || 1
    for (let place = at; place < end; place++) {
      const level = Math.max(-HIGHEST, Math.min(HIGHEST, Math.round(weights[place] / step)))
      const code = LOWEST + HIGHEST + level
      // Skips the backslash, which would start an escape in the quoted text: 91 stays 91, but 92
      // becomes 93.
      letters[place] = code < LEFT_OUT ? code : code + 1
    }
    return step
  })
  writeFileSync(
    file,
    `// Written by npm run learn: edit the messages in scripts/sentences and run it again.

/** How much it is from one letter to the next, for each part of the net. */
export const STEPS =
  '${steps.join(' ')}'

/** The weights, as \`weightsFor\` unpacks them. */
export const WEIGHT_LETTERS =
  '${letters.toString('latin1')}'
`,
  )
}
