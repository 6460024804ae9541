import { useEffect, useState } from 'react'
import { fetchWeights, hasWeights } from '@/core/reading/learnedWeights'

/** Whether messages can be read by now. */
export function useHasWeights(): boolean {
  const [isThere, setIsThere] = useState(hasWeights)
  useEffect(() => {
    if (!isThere) fetchWeights().then(() => setIsThere(true))
  }, [isThere])
  return isThere
}
