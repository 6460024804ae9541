import { useEffect, useState } from 'react'
import { isMotionReduced } from './reducedMotion'

/** Returns a number that grows from 0 to 1 within `duration` milliseconds. Starts again when `coming` changes. */
export function useAnimationProgress(coming: unknown, duration: number) {
  const [run, setRun] = useState({ coming, progress: 0 })

  useEffect(() => {
    if (coming === undefined || isMotionReduced) return
    const startedAt = performance.now()
    let frame = 0
    const updateProgress = () => {
      const progress = Math.min((performance.now() - startedAt) / duration, 1)
      setRun({ coming, progress })
      if (progress < 1) frame = requestAnimationFrame(updateProgress)
    }
    updateProgress()
    return () => cancelAnimationFrame(frame)
  }, [coming, duration])

  if (isMotionReduced) return 1
  return run.coming === coming ? run.progress : 0
}
