import { useEffect, useRef } from 'react'
import { AccessibilityInfo } from 'react-native'

export interface ScreenReaderAnnouncementProps {
  text: string
}

/** Makes screen readers announce a text whenever it changes. It is not visible on the screen. */
export function ScreenReaderAnnouncement({ text }: ScreenReaderAnnouncementProps) {
  const lastSpoken = useRef(text)

  useEffect(() => {
    if (text === lastSpoken.current) return
    lastSpoken.current = text
    AccessibilityInfo.announceForAccessibility(text)
  }, [text])

  return null
}
