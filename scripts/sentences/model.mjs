// Logistic regression over the features of a sentence: trained here, asked on the device.
import { readFileSync } from 'node:fs'

/** What a sentence may be, by the names of its intents. */
export const KINDS = [
  'ADD_EXPENSE',
  'ADD_INCOME',
  'LIST',
  'REPORT_TRANSACTIONS',
  'UPDATE',
  'DELETE',
  'HELP',
  'CANCEL',
  'MISC',
]
const OTHER_NAMES = { REPORT: 'REPORT_TRANSACTIONS', OTHER: 'MISC', SMALL_TALK: 'MISC' }

const readLines = (name) =>
  readFileSync(new URL(name, import.meta.url), 'utf8')
    .trim()
    .split('\n')

/** Messages as people typed them, with what is expected of them. */
export const readRows = (language) =>
  readLines(`${language}.tsv`)
    .slice(1)
    .map((line) => line.split('\t'))
    .map(([text, kind]) => ({ text, kind: OTHER_NAMES[kind] ?? kind, isReal: true }))

/** Further sentences, made up, under the name of their kind. */
export function readMore(language) {
  let kind = ''
  return readLines(`more-${language}.txt`).flatMap((text) => {
    if (!text.startsWith('# ')) return { text, kind }
    kind = text.slice(2)
    return []
  })
}

/** Always the same numbers, so that the same sentences give the same table. */
function newRandom(seed) {
  let state = seed
  return (below) => {
    state = (state * 48271) % 2147483647
    return state % below
  }
}

const withoutMarks = (text) => text.normalize('NFD').replace(/\p{M}/gu, '').replace(/đ/gi, 'd')

/** A letter is lost, doubled or changes places with the next one. */
function slip(text, random) {
  const at = random(text.length)
  if (!/\p{L}\p{L}/u.test(text.slice(at, at + 2))) return text
  const [a, b] = text.slice(at, at + 2)
  return text.slice(0, at) + [b, a + a + b, b + a][random(3)] + text.slice(at + 2)
}

/** A sentence as others would have typed it. */
const vary = (text, random) => [text, withoutMarks(text), slip(slip(text, random), random)]

/** Each kind counts as often as people write it, however many sentences were made up for it. */
function weighKinds(rows) {
  const shareOf = (kind, list) => list.filter((row) => row.kind === kind).length / list.length
  const real = rows.filter(({ isReal }) => isReal)
  return KINDS.map((kind) => shareOf(kind, real) / shareOf(kind, rows))
}

/** Words that occur once teach nothing, and pairs of them must occur more often. */
function numberFeatures(rows, featuresOf) {
  const counts = new Map()
  for (const { text } of rows) {
    for (const feature of featuresOf(text)) counts.set(feature, (counts.get(feature) ?? 0) + 1)
  }
  const common = [...counts].filter(([feature, count]) => count >= (feature.includes(' ') ? 3 : 2))
  return new Map(common.map(([feature], index) => [feature, index]))
}

function sharesOf(features, weights) {
  const sums = KINDS.map((_, kind) =>
    features.reduce((sum, feature) => sum + weights[feature * KINDS.length + kind], 0),
  )
  const parts = sums.map((sum) => Math.exp(sum - Math.max(...sums)))
  const all = parts.reduce((a, b) => a + b)
  return parts.map((part) => part / all)
}

const ROUNDS = 60
const RATE = 0.3
/** Draws every weight back to nothing. */
const DECAY = 0.01
/** Of a hundred features so many are hidden: other messages have words that nobody has met. */
const HIDDEN = 30

export function train(rows, featuresOf) {
  const random = newRandom(2027)
  const known = numberFeatures(rows, featuresOf)
  const samples = rows.flatMap(({ text, kind }) =>
    [...new Set(vary(text, random))].map((varied) => ({
      kind: KINDS.indexOf(kind),
      features: [...featuresOf(varied)].flatMap((feature) => known.get(feature) ?? []),
    })),
  )
  const importance = weighKinds(rows)
  const weights = new Float64Array(known.size * KINDS.length)
  // The more a weight has moved, the less it does so further.
  const moved = new Float64Array(weights.length).fill(0.01)
  for (let round = 0; round < ROUNDS; round++) {
    for (let i = samples.length - 1; i > 0; i--) {
      const j = random(i + 1)
      ;[samples[i], samples[j]] = [samples[j], samples[i]]
    }
    for (const sample of samples) {
      const features = sample.features.filter(() => random(100) >= HIDDEN)
      sharesOf(features, weights).forEach((share, kind) => {
        const miss = (share - (kind === sample.kind ? 1 : 0)) * importance[sample.kind]
        for (const feature of features) {
          const at = feature * KINDS.length + kind
          const slope = miss + DECAY * weights[at]
          moved[at] += slope * slope
          weights[at] -= (RATE * slope) / Math.sqrt(moved[at])
        }
      })
    }
  }
  return { known, weights }
}
