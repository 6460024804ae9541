import { useEffect, useState } from 'react'
import { isMotionReduced } from '@/core/platform/reducedMotion'

/** What was given, some milliseconds later; nothing while something newer is on its way. */
export function useLate<Value extends object>(value: Value, wait: number) {
  const [arrived, setArrived] = useState<Value>()

  useEffect(() => {
    const timer = setTimeout(() => setArrived(value), isMotionReduced ? 0 : wait)
    return () => clearTimeout(timer)
  }, [value, wait])

  return arrived === value ? value : undefined
}
