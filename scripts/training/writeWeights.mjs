import { writeFileSync } from 'node:fs'
import { MAX_LEVEL, WEIGHT_PARTS } from '../../src/core/analysis/decodeWeights.ts'
import { resolvePath } from './readMessages.mjs'

const LOWEST = '('.charCodeAt(0)
const BACKSLASH = '\\'.charCodeAt(0)

/** Writes the weights as a module of the app. Each weight is one character, which `decodeWeights` decodes. */
export function writeWeights(
  weights,
  file = resolvePath('../../src/core/analysis/modelWeights.ts'),
) {
  const letters = Buffer.alloc(weights.length)
  const steps = WEIGHT_PARTS.map(({ at }, index) => {
    const end = WEIGHT_PARTS[index + 1]?.at ?? weights.length
    const largest = weights
      .subarray(at, end)
      .reduce((maximum, weight) => Math.max(maximum, Math.abs(weight)), 0)
    const step = Number((largest / MAX_LEVEL).toPrecision(4)) || 1
    for (let place = at; place < end; place++) {
      const level = Math.max(-MAX_LEVEL, Math.min(MAX_LEVEL, Math.round(weights[place] / step)))
      const code = LOWEST + MAX_LEVEL + level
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

/** The weights, as \`decodeWeights\` decodes them. */
export const WEIGHT_CHARACTERS =
  '${letters.toString('latin1')}'
`,
  )
}
