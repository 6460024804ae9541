import { useEffect, useState } from 'react'
import { isMotionReduced } from '@/core/platform/reducedMotion'

/** Goes from 0 to 1 in that many milliseconds, anew whenever something else is shown. */
export function useProgress(shown: unknown, duration: number) {
  const [run, setRun] = useState({ shown, progress: 1 })

  useEffect(() => {
    const startedAt = performance.now()
    let frame = 0
    const draw = () => {
      const progress = isMotionReduced ? 1 : (performance.now() - startedAt) / duration
      setRun({ shown, progress: Math.min(progress, 1) })
      if (progress < 1) frame = requestAnimationFrame(draw)
    }
    draw()
    return () => cancelAnimationFrame(frame)
  }, [shown, duration])

  return run.shown === shown ? run.progress : 0
}
