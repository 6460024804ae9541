import { useEffect, useRef } from 'react'

/** Takes the first value of a burst at once, and the last one as soon as none has followed for a while. */
export function useLeadingDebounce<Value>(take: (value: Value) => void, wait = 500) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(timer.current), [])

  return (value: Value) => {
    const isFirst = timer.current === undefined
    clearTimeout(timer.current)
    timer.current = setTimeout(() => {
      timer.current = undefined
      if (!isFirst) take(value)
    }, wait)
    if (isFirst) take(value)
  }
}
