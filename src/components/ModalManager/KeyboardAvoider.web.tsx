import { StyleSheet, View } from 'react-native'
import type { KeyboardAvoiderProps } from './KeyboardAvoider'

/** A browser keeps the focused field in view itself. */
export function KeyboardAvoider({
  enabled,
  keyboardVerticalOffset,
  style,
  ...rest
}: KeyboardAvoiderProps) {
  return <View {...rest} style={[styles.fill, style]} />
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
})
