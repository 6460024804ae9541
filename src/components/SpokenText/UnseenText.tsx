import { StyleSheet, Text, type TextProps } from 'react-native'
import { COLORS } from '@/core/constants/colors'

/** A text that is heard where it stands, and not seen: what others see at a glance. */
export const UnseenText = (text: TextProps) => <Text {...text} style={styles.unseen} />

const styles = StyleSheet.create({
  // What has no opacity is not read out on a phone.
  unseen: {
    position: 'absolute',
    width: 1,
    height: 1,
    overflow: 'hidden',
    color: COLORS.TRANSPARENT,
    userSelect: 'none',
  },
})
