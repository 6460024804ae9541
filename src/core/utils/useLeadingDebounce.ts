import { useEffect, useRef } from 'react'

/**
 * Calls `onValue` immediately for the first value. If more values follow quickly, passes only the last one, as
 * soon as no new value has arrived for `wait` milliseconds.
 */
export function useLeadingDebounce<Value>(onValue: (value: Value) => void, wait = 500) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(timer.current), [])

  return (value: Value) => {
    const isFirst = timer.current === undefined
    clearTimeout(timer.current)
    timer.current = setTimeout(() => {
      timer.current = undefined
      if (!isFirst) onValue(value)
    }, wait)
    if (isFirst) onValue(value)
  }
}
