import { useEffect, useRef } from 'react'
import { DOUBLE_TAP_DURATION } from '@/components/Touchable/isUnwantedSecondTap'

/**
 * Returns a handler for presses outside a modal. It ignores the second tap of a double tap, because the first
 * tap may have just opened the modal.
 */
export function useOutsidePress(isVisible: boolean, onPress?: () => void) {
  const openedAt = useRef(0)

  useEffect(() => {
    if (isVisible) openedAt.current = performance.now()
  }, [isVisible])

  return () => {
    if (isVisible && performance.now() - openedAt.current > DOUBLE_TAP_DURATION) onPress?.()
  }
}
