import { useEffect, useEffectEvent, useState } from 'react'
import { EXIT_DURATION } from './modalAnimations'

/** Returns whether to render a modal: while it is visible and until its exit animation has ended. */
export function useDelayedUnmount(isVisible: boolean, onUnmount?: () => void) {
  const [isMounted, setIsMounted] = useState(isVisible)
  if (isVisible && !isMounted) setIsMounted(true)

  const unmount = useEffectEvent(() => {
    setIsMounted(false)
    onUnmount?.()
  })

  // Uses a timer, because animations never end in a hidden browser tab.
  useEffect(() => {
    if (isVisible || !isMounted) return
    const timer = setTimeout(unmount, EXIT_DURATION)
    return () => clearTimeout(timer)
  }, [isVisible, isMounted])

  return isMounted
}
