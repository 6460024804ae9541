import { startLoadingRoot, stopLoadingRoot } from '@/core/store/slices/loading'
import { store } from '@/core/store/store'

/** Runs a task while the loading overlay keeps the user from pressing anything, whatever comes of it. */
export async function underLoadingOverlay<Result>(task: () => Promise<Result>): Promise<Result> {
  store.dispatch(startLoadingRoot())
  try {
    return await task()
  } finally {
    store.dispatch(stopLoadingRoot())
  }
}
