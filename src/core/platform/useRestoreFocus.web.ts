import { useEffect } from 'react'

/** Call this in a panel. When the panel closes, the keyboard focus returns to the element that opened it. */
export function useRestoreFocus() {
  useEffect(() => {
    const opener = document.activeElement
    return () => {
      const isLost = document.activeElement === document.body
      if (isLost && opener instanceof HTMLElement) opener.focus({ preventScroll: true })
    }
  }, [])
}
