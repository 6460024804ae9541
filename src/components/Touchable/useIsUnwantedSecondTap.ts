import { use } from 'react'
import { ModalBackHandlersContext } from '@/core/platform/backHandlers'
import { isUnwantedSecondTap } from './isUnwantedSecondTap'
import { PressGroupContext } from './PressGroupContext'

/** Returns a function that detects the unwanted second tap of a double tap. See `isUnwantedSecondTap`. */
export function useIsUnwantedSecondTap(control?: unknown) {
  const modal = use(ModalBackHandlersContext)
  const group = use(PressGroupContext) ?? control
  return (press: Parameters<typeof isUnwantedSecondTap>[0]) =>
    isUnwantedSecondTap(press, modal, group)
}
