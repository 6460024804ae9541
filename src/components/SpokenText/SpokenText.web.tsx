import { StyleSheet, Text } from 'react-native'
import type { SpokenTextProps } from './SpokenText'

/** The browser's form: a text without a size, whose changes are read out. */
export function SpokenText({ text }: SpokenTextProps) {
  return (
    <Text accessibilityLiveRegion="polite" style={styles.unseen}>
      {text}
    </Text>
  )
}

const styles = StyleSheet.create({
  unseen: { position: 'absolute', width: 1, height: 1, overflow: 'hidden', opacity: 0 },
})
