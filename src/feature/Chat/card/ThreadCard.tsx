import type { ReactNode } from 'react'
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { COLORS } from '@/core/constants'
import { cardBoxStyle } from './cardBoxStyle'

interface ThreadCardProps {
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
export function ThreadCard({ isFocus, onPress, style, children }: ThreadCardProps) {
  const boxStyle = [cardBoxStyle, style, isFocus && styles.focused]
  return onPress ? (
    <Pressable accessible={false} tabIndex={-1} onPress={onPress} style={boxStyle}>
      {children}
    </Pressable>
  ) : (
    <View style={boxStyle}>{children}</View>
  )
}

const styles = StyleSheet.create({ focused: { backgroundColor: COLORS.PRIMARY10 } })
