/** A running animation must not hold a task back for ever. */
const LONGEST_WAIT = 500

/** Runs the task once the thread is idle, so that it does not stutter a transition. Gives its cancel. */
export function afterInteractions(task: () => void): () => void {
  if (typeof requestIdleCallback !== 'function') {
    const timer = setTimeout(task, 0)
    return () => clearTimeout(timer)
  }
  const id = requestIdleCallback(task, { timeout: LONGEST_WAIT })
  return () => cancelIdleCallback(id)
}

export const interactionsDone = () =>
  new Promise<void>((resolve) => {
    afterInteractions(resolve)
  })
