/*
 * Trains the model in worker threads that update the same shared weights, which are complete once
 * all workers have exited.
 */
import { availableParallelism } from 'node:os'
import { Worker } from 'node:worker_threads'
import './resolveAppImports.mjs'
import { compileMatrixLoops } from './compileMatrixLoops.mjs'

/**
 * Imported dynamically, because a static import would load the app's modules before the hooks are
 * registered.
 */
const { createSharedMemory, initializeWeights, SLICES } = await import('./sharedMemory.mjs')

/**
 * By default, 8 available cores give 7 threads. More than SLICES would find no work.
 */
const threads =
  Number(process.env.THREADS) || Math.min(SLICES, Math.max(1, availableParallelism() - 1))

const SEED = 1

function runThread(workerData) {
  return new Promise((resolve, reject) => {
    const worker = new Worker(new URL('trainingThread.mjs', import.meta.url), { workerData })
    worker.on('message', (message) => console.log(message))
    worker.on('error', reject)
    worker.on('exit', resolve)
  })
}

/** Trains the model with all files except those `without`, and returns its weights. */
export async function trainInThreads(without) {
  const shared = createSharedMemory(threads)
  initializeWeights(shared.weights, SEED)
  const options = { shared, matrixLoops: await compileMatrixLoops(), seed: SEED, without }
  // All threads must run at once, since each waits for the others at the barrier.
  await Promise.all(
    Array.from({ length: threads }, (_, thread) => runThread({ ...options, thread })),
  )
  return shared.weights
}
