// One of the threads that learn together.
import { parentPort, workerData } from 'node:worker_threads'
import './appModules.mjs'

const { askTeachers } = await import('./askTeachers.mjs')
const { readLessons, toLesson } = await import('./lessons.mjs')
const { newRandom, shuffle } = await import('./random.mjs')
const { learn } = await import('./team.mjs')
const { vary } = await import('./vary.mjs')

const { shared, own, seed, rounds, without, teachers } = workerData
const { always, seldom } = readLessons(without)
const byLanguage = Map.groupBy([...always, ...seldom], ({ language }) => language)

/** The messages of each round, in an order of its own. */
function planRounds() {
  const random = newRandom(seed)
  const half = Math.floor(seldom.length / 2)
  let rest = []
  return Array.from({ length: rounds }, () => {
    if (rest.length < half) rest = shuffle(seldom, random)
    return shuffle([...always, ...rest.splice(0, half)], random)
  })
}

function prepareLesson(row, random) {
  const lesson = toLesson(vary(row, byLanguage.get(row.language), random))
  return teachers.length ? askTeachers(teachers, lesson) : lesson
}

function tell(round) {
  if (own === 0) parentPort.postMessage(`${round + 1} of ${rounds} rounds`)
}

learn(shared, own, { rounds: planRounds(), seed, toLesson: prepareLesson, tell })
