import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Text } from '@/components/Text/Text'
import { COLORS, SPACING } from '@/core/constants'

interface BadgeProps {
  unRead?: number
  /** The position relative to the parent. By default, the badge is at the top right corner. */
  style?: StyleProp<ViewStyle>
}

/** Shows the number of unread messages, or "9+" if there are more than nine. */
export function Badge({ unRead = 0, style }: BadgeProps) {
  if (!(unRead > 0)) return null

  return (
    <View pointerEvents="none" style={[styles.disc, style]}>
      <Text bold light style={styles.number}>
        {unRead > 9 ? '9+' : unRead}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  disc: {
    position: 'absolute',
    top: 0,
    right: 0,
    zIndex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    width: SPACING.SPACING_18,
    height: SPACING.SPACING_18,
    borderRadius: SPACING.SPACING_18 / 2,
    backgroundColor: COLORS.DANGER50,
  },
  number: { fontSize: SPACING.SPACING_12, lineHeight: SPACING.SPACING_14 },
})
