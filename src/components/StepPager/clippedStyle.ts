import type { ViewStyle } from 'react-native'

/** Hides the pages to the left and right of the current one. */
export const clippedStyle: ViewStyle = { overflow: 'hidden' }
