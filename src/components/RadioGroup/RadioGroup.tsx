import type { ReactNode } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'

export interface RadioGroupProps {
  /** Screen readers announce this name when the user enters the group. */
  label: string
  /**
   * By default, the arrow keys also select the focused option. Set this if selecting an option closes the
   * list, so that the arrow keys only move the focus.
   */
  isSelectedOnlyByPress?: boolean
  /** The number of columns if the options form a table. */
  columns?: number
  /** Each option must be a `Touchable` with the role "radio". */
  children: ReactNode
  style?: StyleProp<ViewStyle>
}

/** A group of radio buttons. */
export function RadioGroup({ label, children, style }: RadioGroupProps) {
  return (
    <View accessibilityRole="radiogroup" accessibilityLabel={label} style={style}>
      {children}
    </View>
  )
}
