import { availableParallelism } from 'node:os'
import { Worker } from 'node:worker_threads'
import './appModules.mjs'

const { begin, newSharedMemory, SLICES } = await import('./sharedMemory.mjs')

const threads =
  Number(process.env.THREADS) || Math.min(SLICES, Math.max(1, availableParallelism() - 1))

/** Where learning begins, and in which order it goes on */
const SEED = 1

function work(workerData) {
  return new Promise((resolve, reject) => {
    const worker = new Worker(new URL('learner.mjs', import.meta.url), { workerData })
    worker.on('message', (message) => console.log(message))
    worker.on('error', reject)
    worker.on('exit', resolve)
  })
}

/** The weights of the net after it has learned all files but those `without`. */
export async function learnTogether(without) {
  const shared = newSharedMemory(threads)
  begin(shared.weights, SEED)
  const task = { shared, seed: SEED, without }
  await Promise.all(Array.from({ length: threads }, (_, own) => work({ ...task, own })))
  return shared.weights
}
