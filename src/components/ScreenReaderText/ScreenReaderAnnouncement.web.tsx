import type { ScreenReaderAnnouncementProps } from './ScreenReaderAnnouncement'
import { ScreenReaderText } from './ScreenReaderText'

/** Makes screen readers announce a text whenever it changes. It is not visible on the screen. */
export const ScreenReaderAnnouncement = ({ text }: ScreenReaderAnnouncementProps) => (
  <ScreenReaderText accessibilityLiveRegion="polite">{text}</ScreenReaderText>
)
