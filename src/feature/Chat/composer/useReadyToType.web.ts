import { type RefObject, useEffect } from 'react'
import type { TextInputInstance } from 'react-native'
import { hasMouse } from './hasMouse.web'

type Field = RefObject<TextInputInstance | null>

/** On a computer the next words go into the field, whatever was pressed last. */
export function getReadyToType({ current: element }: Field) {
  // Still on its way in, it must not be scrolled into view.
  if (hasMouse() && element instanceof HTMLElement) element.focus({ preventScroll: true })
}

/** The field has the focus as soon as it is seen. */
export function useReadyToType(field: Field, isSeen: boolean) {
  useEffect(() => {
    if (isSeen) getReadyToType(field)
  }, [isSeen, field])
}
