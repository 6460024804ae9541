import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Text } from '@/components/Text/Text'
import { COLORS } from '@/core/constants/colors'
import { normalize, SPACING } from '@/core/constants/deviceScale'
import { useRole } from '@/core/session/useRole'

export interface BadgeProps {
  number?: number
  /** The height and the minimum width. */
  size?: number
  /** Moves the badge, which is in the top right corner of its parent by default. */
  style?: StyleProp<ViewStyle>
}

/**
 * A red counter in the corner of a button, for example of unread messages. Hidden for guests, who receive no
 * messages.
 */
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
