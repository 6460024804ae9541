import { createElement, type MouseEvent } from 'react'
import { TEXT_FIELD_SELECTOR } from '@/core/platform/textFields.web'
import type { HideKeyboardProps } from './HideKeyboard'

/** Calls `onPress` when the user clicks outside the text fields. Browsers hide the keyboard themselves. */
export function HideKeyboard({ children, onPress }: HideKeyboardProps) {
  const handleClick = ({ target }: MouseEvent) => {
    if (target instanceof Element && !target.closest(TEXT_FIELD_SELECTOR)) onPress?.()
  }

  // With `display: contents`, the element does not affect the layout.
  return createElement('div', { style: { display: 'contents' }, onClick: handleClick }, children)
}
