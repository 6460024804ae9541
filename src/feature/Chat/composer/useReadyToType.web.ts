import { type RefObject, useEffect } from 'react'
import type { TextInputInstance } from 'react-native'
import { hasMouse } from './hasMouse.web'

type Field = RefObject<TextInputInstance | null>

/** On a computer the next words go into the field, whatever was pressed last. */
export function getReadyToType({ current: element }: Field) {
  // Still on its way in, it must not be scrolled into view.
  if (hasMouse() && element instanceof HTMLElement) element.focus({ preventScroll: true })
}

/** The field has the focus as soon as it is seen: on the way back, some frames after the change of screen. */
export function useReadyToType(field: Field, isSeen: boolean) {
  useEffect(() => {
    if (!isSeen) return
    let frame = 0
    const look = () => {
      const { current: element } = field
      const isHidden = element instanceof HTMLElement && !element.checkVisibility()
      if (isHidden) frame = requestAnimationFrame(look)
      else getReadyToType(field)
    }
    look()
    return () => cancelAnimationFrame(frame)
  }, [isSeen, field])
}
