import { useEffect } from 'react'

/** For a panel within a screen: who had moved on into it is back at what opened it when it goes. */
export function useReturnToOpener() {
  useEffect(() => {
    const opener = document.activeElement
    return () => {
      const isLost = document.activeElement === document.body
      if (isLost && opener instanceof HTMLElement) opener.focus({ preventScroll: true })
    }
  }, [])
}
