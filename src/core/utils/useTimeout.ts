import { useEffect, useState } from 'react'

const DEFAULT_SECONDS = 5

interface CountdownOptions {
  /** Whether the countdown is running. */
  isValue: boolean
  /** The number of seconds to start from after a reset. */
  timeout?: number
}

/** Counts down to 0 in seconds. `onSetTimeout` restarts the countdown. */
export function useTimeout({ isValue, timeout = DEFAULT_SECONDS }: CountdownOptions) {
  const [timeoutStop, setTimeoutStop] = useState(DEFAULT_SECONDS)

  useEffect(() => {
    if (!isValue || timeoutStop < 1 || timeoutStop > timeout) return
    const timer = setTimeout(() => setTimeoutStop(timeoutStop - 1), 1000)
    return () => clearTimeout(timer)
  }, [isValue, timeout, timeoutStop])

  return { timeoutStop, onSetTimeout: () => setTimeoutStop(timeout) }
}
