import { useState } from 'react'
import { useProgress } from '@/core/platform/useProgress'

const TIME = 300

interface Popped {
  index?: number
  /** The one that goes back meanwhile. */
  before?: number
}

/** A pressed slice stands out until it is pressed again, or another one is. */
export function usePoppedSlice() {
  const [popped, setPopped] = useState<Popped>()
  const progress = useProgress(popped, TIME)

  return {
    popOut: (index: number) =>
      setPopped({
        index: popped?.index === index ? undefined : index,
        before: popped?.index,
      }),
    /** How far a slice stands out, from 0 to 1. */
    poppedOut(index: number) {
      if (index === popped?.index) return progress
      return index === popped?.before ? 1 - progress : 0
    },
  }
}
