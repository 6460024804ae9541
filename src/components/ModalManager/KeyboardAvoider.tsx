import { StyleSheet, type ViewProps } from 'react-native'
import { KeyboardAvoidingView } from 'react-native-keyboard-controller'

interface KeyboardAvoiderProps extends ViewProps {
  enabled: boolean
}

/** Moves its content up out of the way of the on-screen keyboard. */
export function KeyboardAvoider(props: KeyboardAvoiderProps) {
  return <KeyboardAvoidingView {...props} behavior="padding" style={styles.fill} />
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
})
