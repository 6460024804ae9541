import { useEffect, useRef } from 'react'

/**
 * Returns a ref that tells whether the component is still mounted. Check it after saving a form: if the user
 * has left, closing "the form" would close whatever is open now.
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
