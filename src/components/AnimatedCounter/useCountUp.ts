import { useEffect, useState } from 'react'
import { useReducedMotion } from 'react-native-reanimated'

const DURATION = 500

/** Counts from 0 to the amount, faster and faster, at first and again for every new amount. */
export function useCountUp(amount: number) {
  const isStill = useReducedMotion()
  const [count, setCount] = useState(isStill ? amount : 0)

  useEffect(() => {
    const startedAt = performance.now()
    let frame = 0
    const draw = () => {
      const progress = isStill ? 1 : (performance.now() - startedAt) / DURATION
      if (progress >= 1) {
        setCount(amount)
        return
      }
      // Decimals would only flicker on the way.
      setCount(Math.trunc(amount * progress ** 3))
      frame = requestAnimationFrame(draw)
    }
    draw()
    return () => cancelAnimationFrame(frame)
  }, [amount, isStill])

  return count
}
