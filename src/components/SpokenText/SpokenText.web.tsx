import type { SpokenTextProps } from './SpokenText'
import { UnseenText } from './UnseenText'

/** The browser's form: its changes are read out. */
export const SpokenText = ({ text }: SpokenTextProps) => (
  <UnseenText accessibilityLiveRegion="polite">{text}</UnseenText>
)
