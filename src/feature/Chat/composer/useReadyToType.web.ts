import { type RefObject, useEffect } from 'react'
import type { TextInputInstance } from 'react-native'
import { EXIT_DURATION } from '@/components/ModalManager/modalAnimations'
import { hasMouse } from './hasMouse.web'

type Field = RefObject<TextInputInstance | null>

/** On a computer the next words go into the field, whatever was pressed last. */
export function getReadyToType(field: Field) {
  if (!hasMouse()) return
  // A panel keeps the focus until it is gone, and then gives it back to what has opened it.
  if (document.querySelector('[aria-modal=true]')) setTimeout(getReadyToType, EXIT_DURATION, field)
  // Still on its way in, the field must not be scrolled into view.
  else if (field.current instanceof HTMLElement) field.current.focus({ preventScroll: true })
}

/** The field has the focus as soon as it is seen. */
export function useReadyToType(field: Field, isSeen: boolean) {
  useEffect(() => {
    if (isSeen) getReadyToType(field)
  }, [isSeen, field])
}
