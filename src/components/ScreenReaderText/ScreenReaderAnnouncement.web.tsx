import type { ScreenReaderAnnouncementProps } from './ScreenReaderAnnouncement'
import { ScreenReaderText } from './ScreenReaderText'

/** An invisible text whose changes are announced by screen readers. */
export const ScreenReaderAnnouncement = ({ text }: ScreenReaderAnnouncementProps) => (
  <ScreenReaderText accessibilityLiveRegion="polite">{text}</ScreenReaderText>
)
