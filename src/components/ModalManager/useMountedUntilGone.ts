import { useEffect, useEffectEvent, useState } from 'react'
import { EXIT_DURATION } from './modalAnimations'

/** True from the opening until the exit animation is over, which `onGone` is told. */
export function useMountedUntilGone(isVisible: boolean, onGone?: () => void) {
  const [isMounted, setIsMounted] = useState(isVisible)
  if (isVisible && !isMounted) setIsMounted(true)

  const leave = useEffectEvent(() => {
    setIsMounted(false)
    onGone?.()
  })

  // A timer and not the animation's own end: that never comes in a hidden browser tab.
  useEffect(() => {
    if (isVisible || !isMounted) return
    const timer = setTimeout(leave, EXIT_DURATION)
    return () => clearTimeout(timer)
  }, [isVisible, isMounted])

  return isMounted
}
