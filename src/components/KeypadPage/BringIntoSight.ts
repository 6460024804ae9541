import { type ComponentRef, createContext } from 'react'
import type { View } from 'react-native'

/** Scrolls the page to what stands in it. */
export const BringIntoSight = createContext((_field: ComponentRef<typeof View>) => {})
