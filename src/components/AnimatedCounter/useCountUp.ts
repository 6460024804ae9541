import { useAnimationProgress } from '@/core/platform/useAnimationProgress'

const DURATION = 500

/** Animates a number from 0 to `amount`. The animation restarts when `amount` changes. */
export function useCountUp(amount: number) {
  const progress = useAnimationProgress(amount, DURATION)
  // Shows whole numbers while counting, because decimals would flicker.
  return progress === 1 ? amount : Math.trunc(amount * progress ** 3)
}
