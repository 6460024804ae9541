import { useEffect, useState } from 'react'
import { useReducedMotion } from 'react-native-reanimated'

const DURATION = 500

/** Counts from 0 to the amount, faster and faster, at first and again for every new amount. */
export function useCountUp(amount: number) {
  const isStill = useReducedMotion()
  const [run, setRun] = useState({ amount, count: 0 })

  useEffect(() => {
    if (isStill) return
    const startedAt = performance.now()
    let frame = 0
    const draw = () => {
      const progress = (performance.now() - startedAt) / DURATION
      // Decimals would only flicker on the way.
      setRun({ amount, count: progress >= 1 ? amount : Math.trunc(amount * progress ** 3) })
      if (progress < 1) frame = requestAnimationFrame(draw)
    }
    draw()
    return () => cancelAnimationFrame(frame)
  }, [amount, isStill])

  if (isStill) return amount
  // What was counted before may have been somebody else's, or in another currency.
  return run.amount === amount ? run.count : 0
}
