import { useEffect, useState } from 'react'
import { fetchWeights, hasWeights } from '@/core/reading/learnedWeights'

/** Returns whether the model has loaded, so that messages can be analyzed. Starts loading it if necessary. */
export function useIsModelLoaded(): boolean {
  const [hasLoaded, setHasLoaded] = useState(hasWeights)
  useEffect(() => {
    if (!hasLoaded) fetchWeights().then(() => setHasLoaded(true))
  }, [hasLoaded])
  return hasLoaded
}
