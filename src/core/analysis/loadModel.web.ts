import { createLazyLoader } from '@/core/utils/createLazyLoader'

// In browsers, the weights are a separate file, because they are larger than all code that the app loads after
// sign-in.

const weights = createLazyLoader('modelWeights', () => import('./modelWeights'))

export function getEncodedWeights() {
  const loaded = weights.find()
  if (!loaded) throw new Error('The model has not loaded yet')
  return loaded
}

export const isModelLoaded = () => weights.find() !== undefined

export const loadModel = weights.load
