import { createElement, type MouseEvent } from 'react'
import { TEXT_FIELDS } from '@/core/platform/textFields.web'
import type { HideKeyboardProps } from './HideKeyboard'

/**
 * A browser takes the focus away by itself when the person clicks beside a field; buttons keep
 * their clicks to themselves. What is left is to tell the screen.
 */
export function HideKeyboard({ children, onPress }: HideKeyboardProps) {
  const tell = ({ target }: MouseEvent) => {
    if (target instanceof Element && !target.closest(TEXT_FIELDS)) onPress?.()
  }

  // No box of its own: the child is laid out as if it stood here alone.
  return createElement('div', { style: { display: 'contents' }, onClick: tell }, children)
}
