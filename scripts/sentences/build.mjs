// Learns from the messages in this folder what a number is, what a message asks for and what a payment is
// for, and writes the weights that app and server read: node scripts/sentences/build.mjs
import { readFrames } from './frames.mjs'
import { learn } from './learn.mjs'
import { fileOf, LANGUAGES, readMessages } from './messages.mjs'
import { NUMBER_KINDS, numberSamples } from './numberSamples.mjs'
import { writeWeights } from './pack.mjs'

/** What the app has to read right counts as often as so many other messages. */
const EXAMPLE = 5

const readAll = (name) =>
  LANGUAGES.flatMap((language) => readMessages(fileOf(`${name}${language}.tsv`)))
const files = process.argv.slice(2)
const rows = [
  ...(files.length ? files.flatMap(readMessages) : readAll('')),
  ...readFrames(),
  ...Array(EXAMPLE).fill(readAll('examples-')).flat(),
]
const reading = fileOf('../../src/core/reading/')

function build(file, name, kinds, samples, least) {
  writeWeights(file, name, kinds, learn(samples, kinds), least)
}

build(`${reading}numberWeights.ts`, 'NUMBER', NUMBER_KINDS, numberSamples(rows), 0.15)

// These look at the amounts of a message, which are found by what has just been learned.
const { CATEGORIES, categorySamples, SENTENCE_KINDS, sentenceSamples } = await import(
  './sentenceSamples.mjs'
)
build(`${reading}sentenceWeights.ts`, 'SENTENCE', SENTENCE_KINDS, sentenceSamples(rows), 0.5)
build(fileOf('../../server/chat/categoryWeights.ts'), 'CATEGORY', CATEGORIES, categorySamples(rows))
