import { latePart } from '@/core/utils/latePart'

// In a browser it is a file of its own, as large as the rest of the app together.

const weights = latePart('netWeights', () => import('./netWeights'))

export function learnedWeights() {
  const found = weights.find()
  if (!found) throw new Error('No message can be read yet')
  return found
}

export const hasWeights = () => weights.find() !== undefined

export const fetchWeights = weights.load
