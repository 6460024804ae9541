// One of the threads that learn together.
import { parentPort, workerData } from 'node:worker_threads'
import './appModules.mjs'
import { registerHooks } from 'node:module'

// The net is the app's own, and here its layers are quicker.
registerHooks({
  resolve: (name, context, next) =>
    name.endsWith('/applyLayer.ts')
      ? { url: new URL('layers.mjs', import.meta.url).href, shortCircuit: true }
      : next(name, context),
})

const { readLessons, toLesson, toMessage } = await import('./lessons.mjs')
const { newRandom, pickOf, shuffle } = await import('./random.mjs')
const { learn } = await import('./team.mjs')
const { vary } = await import('./vary.mjs')

/** How often every message is taught. */
const ROUNDS = 40

const { shared, own, seed, without } = workerData
const { always, seldom } = readLessons(without)
const byLanguage = Map.groupBy([...always, ...seldom], ({ language }) => language)

/** The messages of each round, in an order of its own. */
function planRounds() {
  const random = newRandom(seed)
  const half = Math.floor(seldom.length / 2)
  let rest = []
  return Array.from({ length: ROUNDS }, () => {
    if (rest.length < half) rest = shuffle(seldom, random)
    return shuffle([...always, ...rest.splice(0, half)], random)
  })
}

function prepareLesson(row, random) {
  const pickOther = () => toMessage(pickOf(byLanguage.get(row.language), random), random)
  return toLesson(vary(toMessage(row, random), pickOther, random))
}

function tell(round) {
  if (own === 0) parentPort.postMessage(`${round + 1} of ${ROUNDS} rounds`)
}

learn(shared, own, { rounds: planRounds(), seed, toLesson: prepareLesson, tell })
