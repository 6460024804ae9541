import { useEffect, useState } from 'react'

const DELAY = 300

/** Returns true once an operation takes so long that the user should see a loading indicator. */
export function useIsTakingLong(isRunning: boolean) {
  const [isSlow, setIsSlow] = useState(false)

  useEffect(() => {
    if (!isRunning) return
    const timer = setTimeout(() => setIsSlow(true), DELAY)
    return () => {
      clearTimeout(timer)
      setIsSlow(false)
    }
  }, [isRunning])

  return isSlow
}
