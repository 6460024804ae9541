import { StyleSheet, View, type ViewProps } from 'react-native'

/** A browser keeps the focused field in view itself. */
export function KeyboardAvoider({ enabled, ...rest }: ViewProps & { enabled: boolean }) {
  return <View {...rest} style={styles.fill} />
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
})
