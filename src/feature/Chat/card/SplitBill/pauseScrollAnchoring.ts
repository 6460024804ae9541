import type { ComponentRef } from 'react'
import type { View } from 'react-native'

/** Native lists need no change. They move up when the last message grows. */
export const pauseScrollAnchoring = (_field: ComponentRef<typeof View>) => {}
