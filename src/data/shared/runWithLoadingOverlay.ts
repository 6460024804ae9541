import { startLoadingRoot, stopLoadingRoot } from '@/core/store/slices/loading'
import { store } from '@/core/store/store'

/** Runs a task under the loading overlay, which blocks all input until the task succeeds or fails. */
export async function runWithLoadingOverlay<Result>(task: () => Promise<Result>): Promise<Result> {
  store.dispatch(startLoadingRoot())
  try {
    return await task()
  } finally {
    store.dispatch(stopLoadingRoot())
  }
}
