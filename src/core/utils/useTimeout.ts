import { useEffect, useState } from 'react'

const SECONDS = 5

interface Countdown {
  /** Whether it runs. */
  isValue: boolean
  /** The seconds from which it starts again. */
  timeout?: number
}

/** Counts seconds down to 0 and stays there until it is set again. */
export function useTimeout({ isValue, timeout = SECONDS }: Countdown) {
  const [timeoutStop, setTimeoutStop] = useState(SECONDS)

  useEffect(() => {
    if (!isValue || timeoutStop < 1 || timeoutStop > timeout) return
    const timer = setTimeout(() => setTimeoutStop(timeoutStop - 1), 1000)
    return () => clearTimeout(timer)
  }, [isValue, timeout, timeoutStop])

  return { timeoutStop, onSetTimeout: () => setTimeoutStop(timeout) }
}
