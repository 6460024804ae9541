import { useEffect, useRef } from 'react'
import { AccessibilityInfo } from 'react-native'

export interface SpokenTextProps {
  text: string
}

/** A text that is only heard, each time it changes. */
export function SpokenText({ text }: SpokenTextProps) {
  const lastSpoken = useRef(text)

  useEffect(() => {
    if (text === lastSpoken.current) return
    lastSpoken.current = text
    AccessibilityInfo.announceForAccessibility(text)
  }, [text])

  return null
}
