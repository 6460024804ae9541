import { useEffect, useRef } from 'react'

/** Debounces a callback: it runs once, `wait` milliseconds after the last call. */
export function useTrailingDebounce(callback: () => void, wait: number) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(timer.current), [])

  return () => {
    clearTimeout(timer.current)
    timer.current = setTimeout(callback, wait)
  }
}
