import { useEffect, useRef } from 'react'
import { AccessibilityInfo } from 'react-native'

export interface SpokenTextProps {
  text: string
}

/** Makes screen readers announce a text whenever it changes. Renders nothing. */
export function SpokenText({ text }: SpokenTextProps) {
  const lastSpoken = useRef(text)

  useEffect(() => {
    if (text === lastSpoken.current) return
    lastSpoken.current = text
    AccessibilityInfo.announceForAccessibility(text)
  }, [text])

  return null
}
