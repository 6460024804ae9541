import { use } from 'react'
import { ModalBackHandlersContext } from '@/core/platform/backHandlers'
import { isStrayTap } from './isStrayTap'
import { PressGroupContext } from './PressGroupContext'

/** Returns a function that detects the unwanted second tap of a double tap. See `isStrayTap`. */
export function useIsStrayTap(control?: unknown) {
  const modal = use(ModalBackHandlersContext)
  const group = use(PressGroupContext) ?? control
  return (press: Parameters<typeof isStrayTap>[0]) => isStrayTap(press, modal, group)
}
