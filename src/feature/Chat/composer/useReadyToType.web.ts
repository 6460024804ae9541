import { type RefObject, useEffect } from 'react'
import type { TextInputInstance } from 'react-native'
import { hasMouse } from '@/core/platform/hasMouse'
import { TEXT_FIELDS } from '@/core/platform/textFields.web'

type Field = RefObject<TextInputInstance | null>

/** On a computer the next words go into the field, whatever was pressed last. */
export function getReadyToType({ current: element }: Field) {
  // Still on its way in, it must not be scrolled into view.
  if (hasMouse() && element instanceof HTMLElement) element.focus({ preventScroll: true })
}

/** A letter that nothing else takes. The blank presses a button, and a panel has keys of its own. */
const isWriting = ({ key, ctrlKey, metaKey, altKey }: KeyboardEvent) =>
  key.length === 1 &&
  key !== ' ' &&
  !(ctrlKey || metaKey || altKey) &&
  !document.activeElement?.matches(TEXT_FIELDS) &&
  !document.querySelector('[aria-modal=true]')

/**
 * The field has the focus as soon as it is seen. Who has pressed something else since, which may be gone
 * by now, writes into it all the same.
 */
export function useReadyToType(field: Field, isSeen: boolean) {
  useEffect(() => {
    if (!isSeen) return
    getReadyToType(field)
    const follow = (event: KeyboardEvent) => {
      if (isWriting(event)) getReadyToType(field)
    }
    document.addEventListener('keydown', follow)
    return () => document.removeEventListener('keydown', follow)
  }, [isSeen, field])
}
