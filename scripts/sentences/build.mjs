// Learns from the sentences in this folder what a message asks for, and writes the weights that the app
// reads: node scripts/sentences/build.mjs
import { writeFileSync } from 'node:fs'
import { featuresOf } from '../../src/chat/understand/sentenceFeatures.ts'
import { markAmounts } from '../../src/core/money/analyzeAmount.ts'
import { KINDS, readMore, readRows, train } from './model.mjs'
import { pack, STEP } from './pack.mjs'

const rows = ['en', 'vi'].flatMap((language) => [...readRows(language), ...readMore(language)])
const table = pack(train(rows, (text) => featuresOf(markAmounts(text))))
const text = `// Written by scripts/sentences/build.mjs: edit the sentences there and run it again.

/** A letter of a weight stands for its distance from "N", in this measure. */
export const STEP = ${STEP}

export const KINDS = [
${KINDS.map((kind) => `  '${kind}',\n`).join('')}] as const

/** How much speaks for each kind, and what is found in a sentence. */
export const WEIGHTS = \`
${table}\`
`
writeFileSync(new URL('../../src/chat/understand/sentenceWeights.ts', import.meta.url), text)
console.log(`${table.split('\n').length} features, ${Math.round(text.length / 1000)} kB`)
