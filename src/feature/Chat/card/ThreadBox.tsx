import type { ReactNode } from 'react'
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { COLORS } from '@/core/constants'
import { cardBox } from './cardBox'

interface ThreadBoxProps {
  isFocus: boolean
  /** Where the thread of the message can be opened. */
  onPress?: () => void
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

/** A card that is pressed like a message. Keys and screen readers find what is in it, and the button below it. */
export function ThreadBox({ isFocus, onPress, style, children }: ThreadBoxProps) {
  const look = [cardBox, style, isFocus && styles.focused]
  return onPress ? (
    <Pressable accessible={false} tabIndex={-1} onPress={onPress} style={look}>
      {children}
    </Pressable>
  ) : (
    <View style={look}>{children}</View>
  )
}

const styles = StyleSheet.create({ focused: { backgroundColor: COLORS.PRIMARY10 } })
