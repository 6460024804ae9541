import type { SpokenTextProps } from './SpokenText'
import { UnseenText } from './UnseenText'

/** An invisible text whose changes are announced by screen readers. */
export const SpokenText = ({ text }: SpokenTextProps) => (
  <UnseenText accessibilityLiveRegion="polite">{text}</UnseenText>
)
