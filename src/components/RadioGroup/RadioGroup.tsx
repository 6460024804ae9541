import type { ReactNode } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'

export interface RadioGroupProps {
  /** What is chosen here, for who hears the screen. */
  label: string
  /** The arrow keys only lead to a choice, as where it closes the list; elsewhere they make it. */
  isChosenByPress?: boolean
  /** How many choices stand side by side, where they are a table. */
  columns?: number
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
