import { writeFileSync } from 'node:fs'
import { MAX_LEVEL, WEIGHT_PARTS } from '../../src/core/analysis/decodeWeights.ts'
import { resolvePath } from './readMessages.mjs'

const LOWEST = '('.charCodeAt(0)
const BACKSLASH = '\\'.charCodeAt(0)

/** Returns the level of a weight, which is stored as a character. */
const getLevel = (weight, step) =>
  Math.max(-MAX_LEVEL, Math.min(MAX_LEVEL, Math.round(weight / step)))

/** Returns the sum of the squared rounding errors. */
const getError = (weights, step) =>
  weights.reduce((sum, weight) => sum + (weight - step * getLevel(weight, step)) ** 2, 0)

/**
 * Returns the step between two levels that causes the lowest error. With a small step, most weights are more exact, but
 * the largest ones are cut.
 */
function findBestStep(weights) {
  const largest = weights.reduce((maximum, weight) => Math.max(maximum, Math.abs(weight)), 0)
  const steps = Array.from({ length: 20 }, (_, index) =>
    Number((((index + 1) / 20) * (largest / MAX_LEVEL)).toPrecision(4)),
  )
  const errors = steps.map((step) => getError(weights, step))
  return steps[errors.indexOf(Math.min(...errors))] || 1
}

/** Writes the weights as a module of the app. Each weight is one character, which `decodeWeights` decodes. */
export function writeWeights(
  weights,
  file = resolvePath('../../src/core/analysis/modelWeights.ts'),
) {
  const letters = Buffer.alloc(weights.length)
  const steps = WEIGHT_PARTS.map(({ at }, index) => {
    const end = WEIGHT_PARTS[index + 1]?.at ?? weights.length
    const step = findBestStep(weights.subarray(at, end))
    for (let place = at; place < end; place++) {
      const code = LOWEST + MAX_LEVEL + getLevel(weights[place], step)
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
