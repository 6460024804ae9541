import { useEffect } from 'react'
import { isComposing } from './isComposing.web'
import { runBackHandlers } from './useBackPress.web'

/**
 * Whether to handle the event in this phase. Text fields stop the propagation of key events, so their events
 * must be handled in the capturing phase. All others are handled in the bubbling phase.
 */
const isRightPhase = ({ target, eventPhase }: KeyboardEvent) =>
  (target instanceof Element && target.matches('input, textarea')) ===
  (eventPhase === Event.CAPTURING_PHASE)

/** Makes the Escape key work like the back button. */
export function useEscapeKey(isActive: boolean) {
  useEffect(() => {
    if (!isActive) return
    const handleKey = (event: KeyboardEvent) => {
      // Ignore the key if it ends an IME composition, or if a dialog or another panel handles it.
      if (event.key !== 'Escape' || isComposing(event) || event.defaultPrevented) return
      if (!isRightPhase(event) || document.querySelector('[aria-modal=true]')) return
      event.preventDefault()
      runBackHandlers()
    }
    addEventListener('keydown', handleKey, true)
    addEventListener('keydown', handleKey)
    return () => {
      removeEventListener('keydown', handleKey, true)
      removeEventListener('keydown', handleKey)
    }
  }, [isActive])
}
