// One of the threads that learn together.
import { parentPort, workerData } from 'node:worker_threads'
import './appModules.mjs'

const { readLessons, toLesson } = await import('./lessons.mjs')
const { newRandom, shuffle } = await import('./random.mjs')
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

const prepareLesson = (row, random) => toLesson(vary(row, byLanguage.get(row.language), random))

function tell(round) {
  if (own === 0) parentPort.postMessage(`${round + 1} of ${ROUNDS} rounds`)
}

learn(shared, own, { rounds: planRounds(), seed, toLesson: prepareLesson, tell })
