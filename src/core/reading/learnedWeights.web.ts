import { latePart } from '@/core/utils/latePart'

// In a browser it is a file of its own: it is larger than all else behind the sign-in.

const weights = latePart('netWeights', () => import('./netWeights'))

export function learnedWeights() {
  const found = weights.find()
  if (!found) throw new Error('No message can be read yet')
  return found
}

export const hasWeights = () => weights.find() !== undefined

export const fetchWeights = weights.load
