/*
 * Drives an animation by elapsed time rather than by counting frames, storing each progress value
 * with the trigger it belongs to.
 */
import { useEffect, useState } from 'react'
import { isMotionReduced } from './reducedMotion'

/** Returns a number that grows from 0 to 1 within `duration` milliseconds. Starts again when `trigger` changes. */
export function useAnimationProgress(trigger: unknown, duration: number) {
  const [animation, setAnimation] = useState({ trigger, progress: 0 })

  useEffect(() => {
    if (trigger === undefined || isMotionReduced) return
    const startedAt = performance.now()
    let frame = 0
    const updateProgress = () => {
      const progress = Math.min((performance.now() - startedAt) / duration, 1)
      setAnimation({ trigger, progress })
      if (progress < 1) frame = requestAnimationFrame(updateProgress)
    }
    updateProgress()
    return () => cancelAnimationFrame(frame)
  }, [trigger, duration])

  if (isMotionReduced) return 1
  // Right after a change, the state still holds the previous run, perhaps at 1, so 0 is returned
  // until the effect stores the new trigger.
  return animation.trigger === trigger ? animation.progress : 0
}
