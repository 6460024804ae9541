import { reloadIfOutdated } from '@/core/platform/reloadIfOutdated'
import { persistor } from '@/core/store/store'
import { LoggerService } from './logger'

/** The delay before the next attempt after a failed download, in milliseconds. */
const RETRY_DELAY = 2_000

/**
 * Creates a loader for code that browsers download only when it is needed. It retries until the download
 * succeeds.
 */
export function createLazyLoader<Part>(name: string, download: () => Promise<Part>) {
  let part: Part | undefined
  let loading: Promise<Part> | undefined

  async function load(): Promise<Part> {
    try {
      part = await download()
      return part
    } catch (error) {
      LoggerService({ funcName: `createLazyLoader.${name}`, text: error })
      await reloadIfOutdated(persistor.flush)
      await new Promise((resolve) => setTimeout(resolve, RETRY_DELAY))
      return load()
    }
  }

  return {
    load() {
      loading ??= load()
      return loading
    },
    /** Returns undefined until the part is loaded. */
    find: () => part,
  }
}
