import type { ViewStyle } from 'react-native'

/** Hides the pages next to the current one. */
export const clippedStyle: ViewStyle = { overflow: 'hidden' }
