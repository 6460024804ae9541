import { StyleSheet, Text, type TextProps } from 'react-native'
import { COLORS } from '@/core/constants/colors'

/** An invisible text for screen readers. It describes something that other users can see, such as a chart. */
export const ScreenReaderText = (text: TextProps) => <Text {...text} style={styles.unseen} />

const styles = StyleSheet.create({
  // Uses a transparent colour, because screen readers on phones skip texts with an opacity of 0.
  unseen: {
    position: 'absolute',
    width: 1,
    height: 1,
    overflow: 'hidden',
    color: COLORS.TRANSPARENT,
    userSelect: 'none',
  },
})
