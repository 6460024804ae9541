import { useEffect, useState } from 'react'

const PATIENCE = 300

/** Whether something has been going on for so long that the person should see it. */
export function useIsLate(isGoingOn: boolean) {
  const [isLate, setIsLate] = useState(false)

  useEffect(() => {
    if (!isGoingOn) return
    const timer = setTimeout(() => setIsLate(true), PATIENCE)
    return () => {
      clearTimeout(timer)
      setIsLate(false)
    }
  }, [isGoingOn])

  return isLate
}
