import { writeFileSync } from 'node:fs'
import { HIGHEST, PARTS } from '../../src/core/reading/weightsFor.ts'
import { resolvePath } from './readMessages.mjs'

const LOWEST = '('.charCodeAt(0)
const BACKSLASH = '\\'.charCodeAt(0)

/** Writes the weights as a module of the app. Each weight is one character, which `weightsFor` decodes. */
export function writeWeights(weights, file = resolvePath('../../src/core/reading/netWeights.ts')) {
  const letters = Buffer.alloc(weights.length)
  const steps = PARTS.map(({ at }, index) => {
    const end = PARTS[index + 1]?.at ?? weights.length
    const largest = weights
      .subarray(at, end)
      .reduce((maximum, weight) => Math.max(maximum, Math.abs(weight)), 0)
    const step = Number((largest / HIGHEST).toPrecision(4)) || 1
    for (let place = at; place < end; place++) {
      const level = Math.max(-HIGHEST, Math.min(HIGHEST, Math.round(weights[place] / step)))
      const code = LOWEST + HIGHEST + level
      letters[place] = code < BACKSLASH ? code : code + 1
    }
    return step
  })
  writeFileSync(
    file,
    `// Written by npm run train. To change it, edit the messages in scripts/training and run that again.

/** The difference between two neighbouring characters, for each part of the model. */
export const STEPS =
  '${steps.join(' ')}'

/** The weights, as \`weightsFor\` decodes them. */
export const WEIGHT_LETTERS =
  '${letters.toString('latin1')}'
`,
  )
}
