import { useEffect, useRef } from 'react'

/**
 * Returns a ref that is true while the component is mounted. Check it before closing a form after saving. If
 * the user has already left the form, closing it would close another screen.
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
