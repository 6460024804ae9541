import type { ViewProps } from 'react-native'

/** Props for content that is mounted but not visible. */
export const hiddenContentProps: ViewProps = { 'aria-hidden': true, pointerEvents: 'none' }
