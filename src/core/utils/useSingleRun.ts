import { useRef } from 'react'

/** Wraps an async task so that calls are ignored while it is still running, for example on a double tap. */
export function useSingleRun(task: () => Promise<unknown>) {
  const isRunning = useRef(false)

  return async () => {
    if (isRunning.current) return
    isRunning.current = true
    try {
      await task()
    } finally {
      isRunning.current = false
    }
  }
}
