import { useEffect, useRef } from 'react'
import { AccessibilityInfo } from 'react-native'

export interface ScreenReaderAnnouncementProps {
  text: string
}

/** Makes screen readers announce a text whenever it changes. Renders nothing. */
export function ScreenReaderAnnouncement({ text }: ScreenReaderAnnouncementProps) {
  const lastSpoken = useRef(text)

  useEffect(() => {
    if (text === lastSpoken.current) return
    lastSpoken.current = text
    AccessibilityInfo.announceForAccessibility(text)
  }, [text])

  return null
}
