import { useAnimationProgress } from '@/core/platform/useAnimationProgress'

const DURATION = 500

/** Returns a number that counts from 0 to `amount`, accelerating. Starts over when `amount` changes. */
export function useCountUp(amount: number) {
  const progress = useAnimationProgress(amount, DURATION)
  // Decimals would flicker while counting.
  return progress === 1 ? amount : Math.trunc(amount * progress ** 3)
}
