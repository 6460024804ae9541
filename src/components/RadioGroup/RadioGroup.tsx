import type { ReactNode } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'

export interface RadioGroupProps {
  /** The name of the choice for screen readers. */
  label: string
  /** Arrow keys only move the focus. Use this where selecting an option closes the list. */
  isChosenByPress?: boolean
  /** The number of options in a row, if they form a table. */
  columns?: number
  /** The options. Each must be a `Touchable` with the role "radio". */
  children: ReactNode
  style?: StyleProp<ViewStyle>
}

/** A group of options of which the user selects one. */
export function RadioGroup({ label, children, style }: RadioGroupProps) {
  return (
    <View accessibilityRole="radiogroup" accessibilityLabel={label} style={style}>
      {children}
    </View>
  )
}
