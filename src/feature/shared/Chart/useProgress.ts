import { useEffect, useState } from 'react'
import { isMotionReduced } from '@/core/platform/reducedMotion'

/** Goes from 0 to 1 in so many milliseconds, anew for everything that is to be seen coming. */
export function useProgress(coming: object | undefined, duration: number) {
  const [run, setRun] = useState({ coming, progress: 0 })

  useEffect(() => {
    if (!coming) return
    const startedAt = performance.now()
    let frame = 0
    const draw = () => {
      const progress = isMotionReduced ? 1 : (performance.now() - startedAt) / duration
      setRun({ coming, progress: Math.min(progress, 1) })
      if (progress < 1) frame = requestAnimationFrame(draw)
    }
    draw()
    return () => cancelAnimationFrame(frame)
  }, [coming, duration])

  return run.coming === coming ? run.progress : 0
}
