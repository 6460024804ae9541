/** The maximum delay in milliseconds. Without it, a long animation could block the task forever. */
const MAX_DELAY = 500

/**
 * Runs a task when the JS thread is idle, so that it does not interrupt a transition. Returns a function that
 * cancels it.
 */
export function runAfterInteractions(task: () => void): () => void {
  if (typeof requestIdleCallback !== 'function') {
    const timer = setTimeout(task, 0)
    return () => clearTimeout(timer)
  }
  const id = requestIdleCallback(task, { timeout: MAX_DELAY })
  return () => cancelIdleCallback(id)
}

export const waitForInteractions = () =>
  new Promise<void>((resolve) => {
    runAfterInteractions(resolve)
  })
