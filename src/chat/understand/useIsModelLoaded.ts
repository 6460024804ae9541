import { useEffect, useState } from 'react'
import { isModelLoaded, loadModel } from '@/core/analysis/loadModel'

/** Returns whether the model has loaded, so that messages can be analyzed. Starts loading it if necessary. */
export function useIsModelLoaded(): boolean {
  const [hasLoaded, setHasLoaded] = useState(isModelLoaded)
  useEffect(() => {
    if (!hasLoaded) loadModel().then(() => setHasLoaded(true))
  }, [hasLoaded])
  return hasLoaded
}
