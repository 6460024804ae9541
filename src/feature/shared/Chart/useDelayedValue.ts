import { useEffect, useState } from 'react'
import { isMotionReduced } from '@/core/platform/reducedMotion'

/**
 * Returns the value after a delay in milliseconds, or undefined until then. Each new value restarts
 * the delay.
 */
export function useDelayedValue<Value extends object>(value: Value, delay: number) {
  const [delayedValue, setDelayedValue] = useState<Value>()

  useEffect(() => {
    const timer = setTimeout(() => setDelayedValue(value), isMotionReduced ? 0 : delay)
    return () => clearTimeout(timer)
  }, [value, delay])

  return delayedValue === value ? value : undefined
}
