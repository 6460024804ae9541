import { useEffect, useState } from 'react'
import { isMotionReduced } from '@/core/platform/reducedMotion'

/**
 * Returns undefined for each new value until `delay` milliseconds have passed, and then the value.
 */
export function useDelayedValue<Value extends object>(value: Value, delay: number) {
  const [delayedValue, setDelayedValue] = useState<Value>()

  useEffect(() => {
    const timer = setTimeout(() => setDelayedValue(value), isMotionReduced ? 0 : delay)
    return () => clearTimeout(timer)
  }, [value, delay])

  return delayedValue === value ? value : undefined
}
