import { StyleSheet, Text, type TextProps } from 'react-native'
import { COLORS } from '@/core/constants/colors'

/** An invisible text for screen readers, which describes what other users see at a glance. */
export const ScreenReaderText = (text: TextProps) => <Text {...text} style={styles.unseen} />

const styles = StyleSheet.create({
  // Screen readers on phones skip elements with an opacity of 0, so the text has a transparent colour.
  unseen: {
    position: 'absolute',
    width: 1,
    height: 1,
    overflow: 'hidden',
    color: COLORS.TRANSPARENT,
    userSelect: 'none',
  },
})
