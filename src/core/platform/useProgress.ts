import { useEffect, useState } from 'react'
import { isMotionReduced } from './reducedMotion'

/** Goes from 0 to 1 in so many milliseconds, anew for everything that is to be seen coming. */
export function useProgress(coming: unknown, duration: number) {
  const [run, setRun] = useState({ coming, progress: 0 })

  useEffect(() => {
    if (coming === undefined || isMotionReduced) return
    const startedAt = performance.now()
    let frame = 0
    const draw = () => {
      const progress = Math.min((performance.now() - startedAt) / duration, 1)
      setRun({ coming, progress })
      if (progress < 1) frame = requestAnimationFrame(draw)
    }
    draw()
    return () => cancelAnimationFrame(frame)
  }, [coming, duration])

  if (isMotionReduced) return 1
  return run.coming === coming ? run.progress : 0
}
