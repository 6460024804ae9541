import { StyleSheet, type ViewProps } from 'react-native'
import { KeyboardAvoidingView } from 'react-native-keyboard-controller'
import { useKeyboardAvoidingMode } from '@/core/platform/keyboard'

export interface KeyboardAvoiderProps extends ViewProps {
  enabled?: boolean
  /**
   * The distance between the top of the screen and the parent. Subtract the height that the keyboard may
   * cover.
   */
  keyboardVerticalOffset?: number
}

/** Moves its content up while the on-screen keyboard is open. */
export function KeyboardAvoider({ enabled = true, style, ...props }: KeyboardAvoiderProps) {
  useKeyboardAvoidingMode(enabled)
  return (
    <KeyboardAvoidingView
      {...props}
      enabled={enabled}
      behavior="padding"
      style={[styles.fill, style]}
    />
  )
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
})
