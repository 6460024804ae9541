import { type RefObject, useEffect } from 'react'
import type { TextInputInstance } from 'react-native'
import { hasMouse } from './hasMouse.web'

/** On a computer the field has the focus as soon as it is seen. */
export function useReadyToType(field: RefObject<TextInputInstance | null>, isSeen: boolean) {
  useEffect(() => {
    const element = field.current
    // Still on its way in, it must not be scrolled into view.
    if (isSeen && hasMouse() && element instanceof HTMLElement)
      element.focus({ preventScroll: true })
  }, [isSeen, field])
}
