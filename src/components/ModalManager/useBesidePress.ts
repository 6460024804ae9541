import { useEffect, useRef } from 'react'

/** The second tap of a double tap on what opened the modal lands beside it, and must not close it. */
const DOUBLE_TAP = 300

/** Delivers the presses beside a modal while it is open, not while it is leaving. */
export function useBesidePress(isVisible: boolean, onPress?: () => void) {
  const openedAt = useRef(0)

  useEffect(() => {
    if (isVisible) openedAt.current = performance.now()
  }, [isVisible])

  return () => {
    if (isVisible && performance.now() - openedAt.current > DOUBLE_TAP) onPress?.()
  }
}
