// Writes what was learned as a module of the app.
import { writeFileSync } from 'node:fs'
import { LETTERS, MIDDLE, STEP } from '../../src/core/reading/createJudge.ts'

/** The nearest letter, or the first or last one for what weighs more than they do. */
const letterOf = (weight) =>
  LETTERS[Math.max(0, Math.min(LETTERS.length - 1, MIDDLE + Math.round(weight / STEP)))]

function toLines({ known, weights }, size, least) {
  const lines = []
  for (const [feature, at] of known) {
    const own = Array.from(weights.slice(at * size, (at + 1) * size))
    // What speaks for all kinds alike says nothing.
    const mean = own.reduce((a, b) => a + b) / size
    const distances = own.map((weight) => weight - mean)
    if (distances.every((distance) => Math.abs(distance) < least)) continue
    const letters = distances.map(letterOf)
    lines.push(letters.join('') + feature)
  }
  const featureOf = (line) => line.slice(size)
  return lines.sort((a, b) => (featureOf(a) < featureOf(b) ? -1 : 1))
}

/** As the formatter would: in one line if that is not too long. */
function writeList(kinds) {
  const names = kinds.map((kind) => `'${kind}'`)
  const line = names.join(', ')
  return line.length < 60 ? `[${line}]` : `[\n${names.map((name) => `  ${name},\n`).join('')}]`
}

/**
 * `name` begins the names of the two constants: "NUMBER" for NUMBER_KINDS and NUMBER_WEIGHTS. What speaks
 * less than `least` for or against any kind is left out.
 */
export function writeWeights(file, name, kinds, learned, least) {
  const lines = toLines(learned, kinds.length, least)
  const text = `// Written by scripts/sentences/build.mjs: edit the messages there and run it again.

export const ${name}_KINDS = ${writeList(kinds)} as const

/** A line for each feature, as \`createJudge\` reads it. */
export const ${name}_WEIGHTS = \`${lines.join('\n')}\`
`
  writeFileSync(file, text)
  console.log(`${name}: ${lines.length} features, ${Math.round(text.length / 1000)} kB`)
}
