import { useEffect } from 'react'
import { pressBack } from './useBackPress.web'

/** A text field keeps its keys to itself: they are seen only on their way to it. */
const isItsTurn = ({ target, eventPhase }: KeyboardEvent) =>
  (target instanceof Element && target.matches('input, textarea')) ===
  (eventPhase === Event.CAPTURING_PHASE)

/** While it is active, the key does what the back button does. */
export function useEscape(isActive: boolean) {
  useEffect(() => {
    if (!isActive) return
    const leave = (event: KeyboardEvent) => {
      // It may end a word that is being composed, and a dialog or another panel may have taken it.
      if (event.key !== 'Escape' || event.isComposing || event.defaultPrevented) return
      if (!isItsTurn(event) || document.querySelector('[aria-modal=true]')) return
      event.preventDefault()
      pressBack()
    }
    addEventListener('keydown', leave, true)
    addEventListener('keydown', leave)
    return () => {
      removeEventListener('keydown', leave, true)
      removeEventListener('keydown', leave)
    }
  }, [isActive])
}
