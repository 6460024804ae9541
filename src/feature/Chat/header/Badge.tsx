import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Text } from '@/components/Text/Text'
import { COLORS, SPACING } from '@/core/constants'

interface BadgeProps {
  unRead?: number
  /** Its place over the corner of its parent: at the top right unless given. */
  style?: StyleProp<ViewStyle>
}

/** How much is unread; the exact number of many tells nothing. */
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
