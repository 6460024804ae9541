import { useEffect } from 'react'

/** Returns the keyboard focus to the element that opened a panel when the panel closes. */
export function useRestoreFocus() {
  useEffect(() => {
    const opener = document.activeElement
    return () => {
      const isLost = document.activeElement === document.body
      if (isLost && opener instanceof HTMLElement) opener.focus({ preventScroll: true })
    }
  }, [])
}
