import { type ComponentRef, createContext } from 'react'
import type { View } from 'react-native'

/** Provides a function that scrolls the page to one of its fields. */
export const ScrollToFieldContext = createContext((_field: ComponentRef<typeof View>) => {})
