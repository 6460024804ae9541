import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Text } from '@/components/Text/Text'
import { COLORS } from '@/core/constants/colors'
import { normalize, SPACING } from '@/core/constants/deviceScale'
import { useRole } from '@/core/session/useRole'

export interface BadgeProps {
  number?: number
  /** Its height; it is as wide unless the digits need more. */
  size?: number
  /** Moves the badge from the corner of its parent. */
  style?: StyleProp<ViewStyle>
}

/** A red count over the corner of a button. A guest has nobody to get news from. */
export function Badge({ number = 0, size = normalize(24), style }: BadgeProps) {
  const { role } = useRole()
  if (!(number > 0) || role().isTrial) return null

  return (
    <View
      pointerEvents="none"
      style={[styles.badge, { minWidth: size, height: size, borderRadius: size / 2 }, style]}
    >
      <Text
        bold
        light
        numberOfLines={1}
        style={[styles.number, { fontSize: size * 0.55, lineHeight: size - 2 * RING }]}
      >
        {number}
      </Text>
    </View>
  )
}

const RING = 1.5

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    top: 0,
    right: 0,
    zIndex: 1,
    justifyContent: 'center',
    paddingHorizontal: SPACING.SPACING_2,
    borderWidth: RING,
    borderColor: COLORS.NEUTRAL0,
    backgroundColor: COLORS.DANGER50,
  },
  number: { textAlign: 'center' },
})
