import { StyleSheet, View } from 'react-native'
import type { KeyboardAvoiderProps } from './KeyboardAvoider'

/** Adds nothing, because browsers scroll the focused field into view themselves. */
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
