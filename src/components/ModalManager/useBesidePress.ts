import { useEffect, useRef } from 'react'
import { DOUBLE_TAP } from '@/components/Touchable/secondTap'

/**
 * Delivers the presses beside a modal while it is open, not while it is leaving. The second tap of a double tap
 * on what opened the modal lands there as well, and must not close it.
 */
export function useBesidePress(isVisible: boolean, onPress?: () => void) {
  const openedAt = useRef(0)

  useEffect(() => {
    if (isVisible) openedAt.current = performance.now()
  }, [isVisible])

  return () => {
    if (isVisible && performance.now() - openedAt.current > DOUBLE_TAP) onPress?.()
  }
}
