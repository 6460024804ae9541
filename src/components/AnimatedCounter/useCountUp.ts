import { useProgress } from '@/core/platform/useProgress'

const DURATION = 500

/** Counts from 0 to the amount, faster and faster, at first and again for every new amount. */
export function useCountUp(amount: number) {
  const progress = useProgress(amount, DURATION)
  // Decimals would only flicker on the way.
  return progress === 1 ? amount : Math.trunc(amount * progress ** 3)
}
