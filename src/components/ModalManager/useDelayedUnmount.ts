import { useEffect, useEffectEvent, useState } from 'react'
import { EXIT_DURATION } from './modalAnimations'

/** Keeps a hidden modal mounted until its closing animation has ended. Returns whether to render the modal. */
export function useDelayedUnmount(isVisible: boolean, onUnmount?: () => void) {
  const [isMounted, setIsMounted] = useState(isVisible)
  if (isVisible && !isMounted) setIsMounted(true)

  const unmount = useEffectEvent(() => {
    setIsMounted(false)
    onUnmount?.()
  })

  // Uses a timer, because browsers pause animations in a hidden tab.
  useEffect(() => {
    if (isVisible || !isMounted) return
    const timer = setTimeout(unmount, EXIT_DURATION)
    return () => clearTimeout(timer)
  }, [isVisible, isMounted])

  return isMounted
}
