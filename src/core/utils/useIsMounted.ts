import { useEffect, useRef } from 'react'

/**
 * Whether a component is still there when something that it began has come to its end. Who left a form
 * while it was saved may have opened the same one for something else by then: that one stays open.
 */
export function useIsMounted() {
  const isMounted = useRef(false)
  useEffect(() => {
    isMounted.current = true
    return () => {
      isMounted.current = false
    }
  }, [])
  return isMounted
}
