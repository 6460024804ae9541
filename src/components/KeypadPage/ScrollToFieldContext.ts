import { type ComponentRef, createContext } from 'react'
import type { View } from 'react-native'

/** Provides a function that scrolls a `KeypadPage` to the given field. */
export const ScrollToFieldContext = createContext((_field: ComponentRef<typeof View>) => {})
