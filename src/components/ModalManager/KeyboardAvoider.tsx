import { StyleSheet, type ViewProps } from 'react-native'
import { KeyboardAvoidingView } from 'react-native-keyboard-controller'
import { useKeyboardAvoidingMode } from '@/core/platform/keyboard'

export interface KeyboardAvoiderProps extends ViewProps {
  enabled?: boolean
  /** The parent's distance from the top of the screen, minus the height that the keyboard may cover. */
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
