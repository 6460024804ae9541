import { type ComponentRef, type RefObject, useEffect } from 'react'
import type { View } from 'react-native'
import { pressBack } from '@/core/platform/useBackPress.web'

/** A dialog over the panel has the key for itself. */
function leaveByEscape({ key }: KeyboardEvent) {
  if (key === 'Escape' && !document.querySelector('[aria-modal=true]')) pressBack()
}

/** For who moves by keys: the focus goes into an open panel and afterwards back to where it was. */
export function usePanelFocus(panel: RefObject<ComponentRef<typeof View> | null>, isOpen: boolean) {
  useEffect(() => {
    const { current } = panel
    if (!isOpen || !(current instanceof HTMLElement)) return
    const opener = document.activeElement
    let frame = 0
    // It is seen from the first frame of its motion on.
    const enter = () => {
      if (current.checkVisibility()) current.focus({ preventScroll: true })
      else frame = requestAnimationFrame(enter)
    }
    current.tabIndex = -1
    enter()
    addEventListener('keydown', leaveByEscape)
    return () => {
      cancelAnimationFrame(frame)
      removeEventListener('keydown', leaveByEscape)
      if (opener instanceof HTMLElement) opener.focus({ preventScroll: true })
    }
  }, [panel, isOpen])
}
