import { useEffect, useRef } from 'react'

/**
 * Returns a ref that tells whether the component is still mounted. Check it before closing a form that has been
 * saved: if the user has already left it, another screen would be closed.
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
