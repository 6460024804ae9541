import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Text } from '@/components/Text/Text'
import { COLORS } from '@/core/constants/colors'
import { normalize, SPACING } from '@/core/constants/deviceScale'
import { useRole } from '@/core/session/useRole'

export interface BadgeProps {
  number?: number
  /** The height and the minimum width. */
  size?: number
  /** Overrides the position, which is the parent's top right corner by default. */
  style?: StyleProp<ViewStyle>
}

/** A red count in the corner of a button. Guests never see it, because nobody can send them messages. */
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
        style={[styles.number, { fontSize: size * 0.55, lineHeight: size - 2 * BORDER_WIDTH }]}
      >
        {number}
      </Text>
    </View>
  )
}

const BORDER_WIDTH = 1.5

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    top: 0,
    right: 0,
    zIndex: 1,
    justifyContent: 'center',
    paddingHorizontal: SPACING.SPACING_2,
    borderWidth: BORDER_WIDTH,
    borderColor: COLORS.NEUTRAL0,
    backgroundColor: COLORS.DANGER50,
  },
  number: { textAlign: 'center' },
})
