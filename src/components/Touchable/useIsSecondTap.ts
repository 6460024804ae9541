import { use } from 'react'
import { ModalBackHandlersContext } from '@/core/platform/backHandlers'
import { isSecondTap } from './isSecondTap'
import { PressGroupContext } from './PressGroupContext'

/** Returns a function that checks whether a press is an unwanted second tap. See `isSecondTap`. */
export function useIsSecondTap(control?: unknown) {
  const modal = use(ModalBackHandlersContext)
  const group = use(PressGroupContext) ?? control
  return (press: Parameters<typeof isSecondTap>[0]) => isSecondTap(press, modal, group)
}
