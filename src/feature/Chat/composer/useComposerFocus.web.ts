import { type RefObject, useEffect } from 'react'
import type { TextInputInstance } from 'react-native'
import { hasMouse } from '@/core/platform/hasMouse'
import { TEXT_FIELD_SELECTOR } from '@/core/platform/textFields.web'

type Field = RefObject<TextInputInstance | null>

/** Focuses the field on devices with a mouse. */
export function focusComposer({ current: element }: Field) {
  // The chat may still be sliding in. Scrolling to the field would shift the page.
  if (hasMouse() && element instanceof HTMLElement) element.focus({ preventScroll: true })
}

/**
 * Whether the user is typing while no text field has the focus. Ignores the space key, which
 * presses buttons, and all keys in dialogs, which have their own shortcuts.
 */
const isTypingOutsideFields = ({ key, ctrlKey, metaKey, altKey }: KeyboardEvent) =>
  key.length === 1 &&
  key !== ' ' &&
  !(ctrlKey || metaKey || altKey) &&
  !document.activeElement?.matches(TEXT_FIELD_SELECTOR) &&
  !document.querySelector('[aria-modal=true]')

/**
 * Focuses the field when the chat opens. If the user presses something else and then starts typing,
 * the field gets the focus again.
 */
export function useComposerFocus(field: Field, isVisible: boolean) {
  useEffect(() => {
    if (!isVisible) return
    focusComposer(field)
    const handleKeyDown = (event: KeyboardEvent) => {
      if (isTypingOutsideFields(event)) focusComposer(field)
    }
    document.addEventListener('keydown', handleKeyDown)
    return () => document.removeEventListener('keydown', handleKeyDown)
  }, [isVisible, field])
}
