/*
 * Runs one thread of the training: it reads the message sources, then gives `train` the callbacks
 * that plan a round and turn a source index into a varied sample. `planRound` draws from one
 * seeded generator and keeps the rotating sources not yet used in `remaining`, so threads agree on
 * a round only if they have made the same draws before.
 */
import { parentPort, workerData } from 'node:worker_threads'
import './resolveAppImports.mjs'
import { registerHooks } from 'node:module'

// The app's model imports its dense layers from applyLayer.ts. Training replaces them with faster ones.
registerHooks({
  resolve: (name, context, next) =>
    name.endsWith('/applyLayer.ts')
      ? { url: new URL('denseLayers.mjs', import.meta.url).href, shortCircuit: true }
      : next(name, context),
})

/**
 * Imported dynamically, because static imports load before `registerHooks` runs and would get the
 * app's own dense layers.
 */
const { createMessage, createSample, readSources } = await import('./samples.mjs')
const { createRandom, pickRandom, shuffle } = await import('./random.mjs')
const { getSamplingRate, train } = await import('./trainingLoop.mjs')
const { varyMessage } = await import('./varyMessage.mjs')

const ROUNDS = 36

const { shared, thread, seed, without } = workerData
const { always, rotating } = readSources(without)
const sources = [...always, ...rotating]
const byLanguage = Map.groupBy(sources, ({ language }) => language)
const random = createRandom(seed)
const indexes = sources.map((_, index) => index)
const half = Math.floor(rotating.length / 2)
let remaining = []

/** Returns the indexes of the sources for the next round, in random order. All threads get the same ones. */
function planRound() {
  // With 7 rotating sources, `half` is 3: two rounds leave 4, then 1, and the third drops that one
  // and shuffles all 7 again.
  if (remaining.length < half) remaining = shuffle(indexes.slice(always.length), random)
  const planned = shuffle(
    [...indexes.slice(0, always.length), ...remaining.splice(0, half)],
    random,
  )
  return planned.filter((index) => random() < getSamplingRate(shared.errors[index]))
}

function createVariedSample(index, random) {
  const source = sources[index]
  const pickOther = () => createMessage(pickRandom(byLanguage.get(source.language), random), random)
  return createSample(varyMessage(createMessage(source, random), pickOther, random))
}

function reportRound(round) {
  if (thread === 0) parentPort.postMessage(`${round + 1} of ${ROUNDS} rounds`)
}

train(shared, thread, {
  rounds: ROUNDS,
  seed,
  planRound,
  createSample: createVariedSample,
  reportRound,
})
