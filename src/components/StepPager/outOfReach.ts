import type { ViewProps } from 'react-native'

/** For what is built and not shown. */
export const outOfReach: ViewProps = { 'aria-hidden': true, pointerEvents: 'none' }
