import type { ViewProps } from 'react-native'

/** Props for a mounted view that the user cannot see. Screen readers skip it. */
export const hiddenContentProps: ViewProps = { 'aria-hidden': true, pointerEvents: 'none' }
