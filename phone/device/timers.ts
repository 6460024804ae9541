type Task = (...values: unknown[]) => void

const FRAME = 16

/** Timers as the phone has them: their ids are numbers, and they end with the app. */
export function createTimers(complain: (error: unknown) => void) {
  const timers = new Map<number, NodeJS.Timeout>()
  let lastId = 0
  let isStopped = false

  const begin =
    (repeats: boolean) =>
    (task: Task, time = 0, ...values: unknown[]) => {
      const id = ++lastId
      // What the app was still waiting for comes back after its end, too.
      if (isStopped) return id
      const run = () => {
        if (!repeats) timers.delete(id)
        try {
          task(...values)
        } catch (error) {
          complain(error)
        }
      }
      timers.set(id, repeats ? setInterval(run, time) : setTimeout(run, time))
      return id
    }

  function end(id: number) {
    clearTimeout(timers.get(id))
    timers.delete(id)
  }

  const start = begin(false)

  return {
    functions: {
      setTimeout: start,
      setInterval: begin(true),
      requestAnimationFrame: (task: Task) => start(() => task(performance.now()), FRAME),
      clearTimeout: end,
      clearInterval: end,
      cancelAnimationFrame: end,
    },
    stop() {
      isStopped = true
      for (const id of timers.keys()) end(id)
    },
  }
}
