import type { ViewProps } from 'react-native'

/** Props for content that is mounted but not visible. */
export const outOfReach: ViewProps = { 'aria-hidden': true, pointerEvents: 'none' }
