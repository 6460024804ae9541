import { getLoadingRoot } from '@/core/store/selectors/loading'
import { store } from '@/core/store/store'

/**
 * Returns the result of a task that runs under the loading overlay. Rejects if the overlay closes first, which happens
 * when the server does not respond in time.
 */
export async function rejectWhenOverlayCloses<Result>(task: Promise<Result>): Promise<Result> {
  let stopWatching = () => {}
  const overlayClosed = new Promise<never>((_, reject) => {
    const rejectIfClosed = () => {
      if (!getLoadingRoot(store.getState())) reject(new Error('The server gave no answer in time'))
    }
    // The overlay may have closed before the task started.
    rejectIfClosed()
    stopWatching = store.subscribe(rejectIfClosed)
  })
  try {
    return await Promise.race([task, overlayClosed])
  } finally {
    stopWatching()
  }
}
