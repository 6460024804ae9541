import { useRef } from 'react'

/** One run at a time: a press while the task still runs does nothing. */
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
