import type { ViewStyle } from 'react-native'

/** Hides the pages beside the one that is shown. */
export const cutOff: ViewStyle = { overflow: 'hidden' }
