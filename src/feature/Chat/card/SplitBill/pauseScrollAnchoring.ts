import type { ComponentRef } from 'react'
import type { View } from 'react-native'

/** Does nothing, because native lists move up by themselves when the last message grows. */
export const pauseScrollAnchoring = (_field: ComponentRef<typeof View>) => {}
