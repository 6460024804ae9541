// Logistic regression: learns how much each feature speaks for each kind. Trained here, asked on the device.
import { newRandom } from './newRandom.mjs'

/** What fewer than three messages have teaches nothing. */
function numberFeatures(samples) {
  const counts = new Map()
  for (const { features } of samples.filter(({ isVaried }) => !isVaried)) {
    for (const feature of features) counts.set(feature, (counts.get(feature) ?? 0) + 1)
  }
  const common = [...counts].filter(([, count]) => count > 2)
  return new Map(common.map(([feature], index) => [feature, index]))
}

function sharesOf(features, weights, kinds) {
  const sums = kinds.map((_, kind) =>
    features.reduce((sum, feature) => sum + weights[feature * kinds.length + kind], 0),
  )
  const highest = Math.max(...sums)
  const parts = sums.map((sum) => Math.exp(sum - highest))
  const all = parts.reduce((a, b) => a + b)
  return parts.map((part) => part / all)
}

const ROUNDS = 60
/** From here on the weights are averaged: each round forgets a little of the one before. */
const SETTLED = 20
const RATE = 0.05
/** Draws every weight back to nothing. */
const DECAY = 0.003
/** Of a hundred features so many are hidden: other messages have words that nobody has met. */
const HIDDEN = 40

function run(samples, size, kinds, seed) {
  const random = newRandom(seed)
  const numbered = [...samples]
  const weights = new Float64Array(size * kinds.length)
  // The more a weight has moved, the less it does so further.
  const moved = new Float64Array(weights.length).fill(0.01)
  const sums = new Float64Array(weights.length)
  for (let round = 0; round < ROUNDS; round++) {
    for (let i = numbered.length - 1; i > 0; i--) {
      const j = random(i + 1)
      ;[numbered[i], numbered[j]] = [numbered[j], numbered[i]]
    }
    for (const sample of numbered) {
      const features = sample.features.filter(() => random(100) >= HIDDEN)
      sharesOf(features, weights, kinds).forEach((share, kind) => {
        const miss = share - (kind === sample.kind ? 1 : 0)
        for (const feature of features) {
          const at = feature * kinds.length + kind
          const slope = miss + DECAY * weights[at]
          moved[at] += slope * slope
          weights[at] -= (RATE * slope) / Math.sqrt(moved[at])
        }
      })
    }
    if (round >= SETTLED) for (let at = 0; at < sums.length; at++) sums[at] += weights[at]
  }
  return sums.map((sum) => sum / (ROUNDS - SETTLED))
}

/** One run depends on the order of its samples; what several agree on holds better for new messages. */
const SEEDS = [2027, 31, 777]

/** `samples` are {features, kind, isVaried}. */
export function learn(samples, kinds) {
  const known = numberFeatures(samples)
  const numbered = samples.map(({ features, kind }) => ({
    features: [...features].flatMap((feature) => known.get(feature) ?? []),
    kind: kinds.indexOf(kind),
  }))
  const runs = SEEDS.map((seed) => run(numbered, known.size, kinds, seed))
  const mean = (at) => runs.reduce((sum, weights) => sum + weights[at], 0) / runs.length
  return { known, weights: runs[0].map((_, at) => mean(at)) }
}
