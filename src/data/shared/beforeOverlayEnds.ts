import { getLoadingRoot } from '@/core/store/selectors/loading'
import { store } from '@/core/store/store'

/**
 * What comes of a task under the loading overlay, as long as that is shown. It ends by itself when a
 * server keeps silent, and nobody then waits any longer: the answer is a failure.
 */
export async function beforeOverlayEnds<Result>(task: Promise<Result>): Promise<Result> {
  let stopWatching = () => {}
  const end = new Promise<never>((_, reject) => {
    const watch = () => {
      if (!getLoadingRoot(store.getState())) reject(new Error('The server gave no answer in time'))
    }
    // What came before the task may have taken all the time.
    watch()
    stopWatching = store.subscribe(watch)
  })
  try {
    return await Promise.race([task, end])
  } finally {
    stopWatching()
  }
}
