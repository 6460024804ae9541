import { useState } from 'react'
import { useAnimationProgress } from '@/core/platform/useAnimationProgress'

/** In milliseconds. */
const ANIMATION_DURATION = 300

interface PoppedSlices {
  index?: number
  /** The slice that moves back while the other one moves outwards. */
  previousIndex?: number
}

/**
 * Animates a pressed slice of a pie chart, which moves outwards. It moves back when the user
 * presses it again or presses another slice.
 */
export function useSlicePopOutAnimation() {
  const [popped, setPopped] = useState<PoppedSlices>()
  const progress = useAnimationProgress(popped, ANIMATION_DURATION)

  return {
    popOut: (index: number) =>
      setPopped({
        index: popped?.index === index ? undefined : index,
        previousIndex: popped?.index,
      }),
    /** Returns how far a slice has moved outwards, from 0 to 1. */
    getPopOutProgress(index: number) {
      if (index === popped?.index) return progress
      return index === popped?.previousIndex ? 1 - progress : 0
    },
  }
}
