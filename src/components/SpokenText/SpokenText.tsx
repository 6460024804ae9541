import { useEffect, useRef } from 'react'
import { AccessibilityInfo } from 'react-native'

export interface SpokenTextProps {
  children: string
}

/** A text that is only heard, each time it changes. */
export function SpokenText({ children }: SpokenTextProps) {
  const lastSpoken = useRef(children)

  useEffect(() => {
    if (children === lastSpoken.current) return
    lastSpoken.current = children
    AccessibilityInfo.announceForAccessibility(children)
  }, [children])

  return null
}
