import { useEffect, useEffectEvent, useState } from 'react'
import { EXIT_DURATION } from './modalAnimations'

/** Returns true until the exit animation has ended, and then calls `onGone`. */
export function useDelayedUnmount(isVisible: boolean, onGone?: () => void) {
  const [isMounted, setIsMounted] = useState(isVisible)
  if (isVisible && !isMounted) setIsMounted(true)

  const unmount = useEffectEvent(() => {
    setIsMounted(false)
    onGone?.()
  })

  // Uses a timer, because animations never end in a hidden browser tab.
  useEffect(() => {
    if (isVisible || !isMounted) return
    const timer = setTimeout(unmount, EXIT_DURATION)
    return () => clearTimeout(timer)
  }, [isVisible, isMounted])

  return isMounted
}
