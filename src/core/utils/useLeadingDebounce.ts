import { useEffect, useRef } from 'react'

/**
 * Debounces a callback, but calls it immediately for the first value. The last value follows after `wait`
 * milliseconds without another one.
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
