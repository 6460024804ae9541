import { LoggerService } from './logger'

/** A connection that has failed gets this long to come back. */
const PAUSE = 2_000

/** A part of the app that is a file of its own in a browser. Once it is asked for, it is fetched until it comes. */
export function latePart<Part>(name: string, fetch: () => Promise<Part>) {
  let part: Part | undefined
  let coming: Promise<Part> | undefined

  async function load(): Promise<Part> {
    try {
      part = await fetch()
      return part
    } catch (error) {
      LoggerService({ funcName: `latePart.${name}`, text: error })
      await new Promise((resolve) => setTimeout(resolve, PAUSE))
      return load()
    }
  }

  return {
    load() {
      coming ??= load()
      return coming
    },
    /** Nothing as long as it has not come. */
    find: () => part,
  }
}
