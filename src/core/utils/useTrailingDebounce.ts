import { useEffect, useRef } from 'react'

/** Acts once, as soon as it has not been asked to for a while. */
export function useTrailingDebounce(act: () => void, wait: number) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(timer.current), [])

  return () => {
    clearTimeout(timer.current)
    timer.current = setTimeout(act, wait)
  }
}
