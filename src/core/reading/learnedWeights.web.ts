import { createLazyLoader } from '@/core/utils/createLazyLoader'

// In browsers, the weights are a separate file, because they are larger than all code that the app loads after
// sign-in.

const weights = createLazyLoader('netWeights', () => import('./netWeights'))

export function learnedWeights() {
  const loaded = weights.find()
  if (!loaded) throw new Error('The model has not loaded yet')
  return loaded
}

export const hasWeights = () => weights.find() !== undefined

export const fetchWeights = weights.load
