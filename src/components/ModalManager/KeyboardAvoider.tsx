import { StyleSheet, type ViewProps } from 'react-native'
import { KeyboardAvoidingView } from 'react-native-keyboard-controller'
import { useKeyboardAvoidingMode } from '@/core/platform/keyboard'

export interface KeyboardAvoiderProps extends ViewProps {
  enabled?: boolean
  /** The distance between the tops of the screen and the parent, minus the height that may be covered. */
  keyboardVerticalOffset?: number
}

/** Moves its content above the on-screen keyboard. */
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
