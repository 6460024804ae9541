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
const { learn, shareOf } = await import('./team.mjs')
const { vary } = await import('./vary.mjs')

/** How often every message may be taught. */
const ROUNDS = 36

const { shared, own, seed, without } = workerData
const { always, seldom } = readLessons(without)
const rows = [...always, ...seldom]
const byLanguage = Map.groupBy(rows, ({ language }) => language)
const order = newRandom(seed)
const places = rows.map((_, place) => place)
const half = Math.floor(seldom.length / 2)
let rest = []

/** The places of the messages of a round, in an order of its own. */
function plan() {
  if (rest.length < half) rest = shuffle(places.slice(always.length), order)
  const all = shuffle([...places.slice(0, always.length), ...rest.splice(0, half)], order)
  return all.filter((place) => order() < shareOf(shared.misses[place]))
}

function prepareLesson(place, random) {
  const row = rows[place]
  const pickOther = () => toMessage(pickOf(byLanguage.get(row.language), random), random)
  return toLesson(vary(toMessage(row, random), pickOther, random))
}

function tell(round) {
  if (own === 0) parentPort.postMessage(`${round + 1} of ${ROUNDS} rounds`)
}

learn(shared, own, { rounds: ROUNDS, plan, seed, toLesson: prepareLesson, tell })
