import type { ReactNode } from 'react'
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { COLORS } from '@/core/constants'
import { cardBox } from './cardBox'

interface ThreadBoxProps {
  isFocus: boolean
  /** Opens the thread of the message. Undefined if there is no thread to open. */
  onPress?: () => void
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

/**
 * A card that opens its thread when pressed. The card itself cannot be focused, because the button
 * below it does the same.
 */
export function ThreadBox({ isFocus, onPress, style, children }: ThreadBoxProps) {
  const boxStyle = [cardBox, style, isFocus && styles.focused]
  return onPress ? (
    <Pressable accessible={false} tabIndex={-1} onPress={onPress} style={boxStyle}>
      {children}
    </Pressable>
  ) : (
    <View style={boxStyle}>{children}</View>
  )
}

const styles = StyleSheet.create({ focused: { backgroundColor: COLORS.PRIMARY10 } })
