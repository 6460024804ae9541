import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Text } from '@/components/Text/Text'
import { COLORS } from '@/core/constants/colors'
import { normalize, SPACING } from '@/core/constants/deviceScale'
import { useRole } from '@/core/session/useRole'

export interface BadgeProps {
  number?: number
  /** Moves the badge from the corner of its parent. */
  style?: StyleProp<ViewStyle>
}

/** A red count over the corner of a button. A guest has nobody to get news from. */
export function Badge({ number = 0, style }: BadgeProps) {
  const { role } = useRole()
  if (!(number > 0) || role().isTrial) return null

  return (
    <View pointerEvents="none" style={[styles.badge, style]}>
      <Text bold light numberOfLines={1} style={styles.number}>
        {number}
      </Text>
    </View>
  )
}

const SIZE = normalize(24)

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    top: 0,
    right: 0,
    zIndex: 1,
    justifyContent: 'center',
    // A circle that widens for what does not fit.
    minWidth: SIZE,
    height: SIZE,
    paddingHorizontal: SPACING.SPACING_2,
    borderWidth: 2,
    borderRadius: SIZE / 2,
    borderColor: COLORS.NEUTRAL0,
    backgroundColor: COLORS.DANGER50,
  },
  number: { fontSize: normalize(13), lineHeight: normalize(18), textAlign: 'center' },
})
