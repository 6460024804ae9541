type Task = (...values: unknown[]) => void

const FRAME_DURATION = 16

/** Creates timers that behave as on a phone: their ids are numbers, and they stop with the app. */
export function createTimers(onError: (error: unknown) => void) {
  const timers = new Map<number, NodeJS.Timeout>()
  let lastId = 0
  let isStopped = false

  const createStarter =
    (repeats: boolean) =>
    (task: Task, time = 0, ...values: unknown[]) => {
      const id = ++lastId
      // Requests that are still pending when the app stops may start timers later.
      if (isStopped) return id
      const run = () => {
        if (!repeats) timers.delete(id)
        try {
          task(...values)
        } catch (error) {
          onError(error)
        }
      }
      timers.set(id, repeats ? setInterval(run, time) : setTimeout(run, time))
      return id
    }

  function clear(id: number) {
    clearTimeout(timers.get(id))
    timers.delete(id)
  }

  const start = createStarter(false)

  return {
    functions: {
      setTimeout: start,
      setInterval: createStarter(true),
      requestAnimationFrame: (task: Task) => start(() => task(performance.now()), FRAME_DURATION),
      clearTimeout: clear,
      clearInterval: clear,
      cancelAnimationFrame: clear,
    },
    stop() {
      isStopped = true
      for (const id of timers.keys()) clear(id)
    },
  }
}
