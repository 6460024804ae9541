import { createElement, type MouseEvent } from 'react'
import { TEXT_FIELD_SELECTOR } from '@/core/platform/textFields.web'
import type { HideKeyboardProps } from './HideKeyboard'

/**
 * Calls `onPress` when the user clicks outside the text fields. Browsers blur the field themselves, and
 * clicks on buttons do not bubble up to here.
 */
export function HideKeyboard({ children, onPress }: HideKeyboardProps) {
  const handleClick = ({ target }: MouseEvent) => {
    if (target instanceof Element && !target.closest(TEXT_FIELD_SELECTOR)) onPress?.()
  }

  // `display: contents` creates no box, so the layout of the child does not change.
  return createElement('div', { style: { display: 'contents' }, onClick: handleClick }, children)
}
