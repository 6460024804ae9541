import type { ReactNode } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'

export interface RadioGroupProps {
  /** What is chosen here, for who hears the screen. */
  label: string
  /** For choices that close the list: the arrow keys only move, Space and Enter choose. */
  isLeftByChoice?: boolean
  /** Holds the choices, each a `Touchable` with the role "radio". */
  children: ReactNode
  style?: StyleProp<ViewStyle>
}

/** One choice of several. */
export function RadioGroup({ label, children, style }: RadioGroupProps) {
  return (
    <View accessibilityRole="radiogroup" accessibilityLabel={label} style={style}>
      {children}
    </View>
  )
}
