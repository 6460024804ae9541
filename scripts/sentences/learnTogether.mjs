import { availableParallelism } from 'node:os'
import { Worker } from 'node:worker_threads'
import './appModules.mjs'

const { begin, newSharedMemory, SLICES } = await import('./team.mjs')

const threads =
  Number(process.env.THREADS) || Math.min(SLICES, Math.max(1, availableParallelism() - 1))

/** How often every message is taught. */
const ROUNDS = 10
/**
 * So many nets learn first, each in its own way. The one that the app gets also learns what they think: it does
 * nearly as well as all of them together.
 */
const TEACHERS = 3

function work(workerData) {
  return new Promise((resolve, reject) => {
    const worker = new Worker(new URL('learner.mjs', import.meta.url), { workerData })
    worker.on('message', (message) => console.log(message))
    worker.on('error', reject)
    worker.on('exit', resolve)
  })
}

async function learnOnce(seed, without, teachers) {
  const shared = newSharedMemory(threads)
  begin(shared.weights, seed)
  const task = { shared, seed, rounds: ROUNDS, without, teachers }
  await Promise.all(Array.from({ length: threads }, (_, own) => work({ ...task, own })))
  return shared.weights
}

/** The weights of the net after it has learned all files but those `without`. */
export async function learnTogether(without) {
  const teachers = []
  for (let seed = 1; seed <= TEACHERS; seed++) {
    console.log(`Teacher ${seed} of ${TEACHERS}`)
    teachers.push(await learnOnce(seed, without, []))
  }
  console.log('The net of the app')
  return learnOnce(TEACHERS + 1, without, teachers)
}
