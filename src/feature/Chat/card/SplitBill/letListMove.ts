import type { ComponentRef } from 'react'
import type { View } from 'react-native'

/** A device's list moves by itself with what its last message grows by. */
export const letListMove = (_field: ComponentRef<typeof View>) => {}
