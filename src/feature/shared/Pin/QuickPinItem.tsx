import { useEffect, useEffectEvent } from 'react'
import { type DimensionValue, StyleSheet, View } from 'react-native'
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated'
import { Icon } from '@/components/Icon/Icon'
import { Text } from '@/components/Text/Text'
import { presets } from '@/components/Text/textStyles'
import { Touchable } from '@/components/Touchable/Touchable'
import { COLORS, normalize, SPACING } from '@/core/constants'
import type { IconName } from '@/core/constants/iconNames'
import { animateNextLayout } from '@/core/platform/animateNextLayout'
import type { PinTile } from '@/core/types/pinnedPage'
import { getColorByIcon } from '@/core/utils/category'
import { type PinAction, PinBadge } from './PinBadge'

interface QuickPinItemProps {
  pin: PinTile
  width: DimensionValue
  /** What it opens is out of reach just now. */
  isInactive?: boolean
  /** The tile shrinks away. */
  isDeleted?: boolean
  /** Called once it has. */
  handleRemoveQuickPin?: () => void
  /** Opens the pinned page; without it only the badge takes presses. */
  onPress?: () => void
  /** What the badge does, if there is one. */
  action?: PinAction
  openQuickAccessActions?: () => void
}

/** The tile of a pin: its icon, its title, and a badge where something can be done with it. */
export function QuickPinItem({
  pin,
  width,
  isInactive = false,
  isDeleted = false,
  handleRemoveQuickPin,
  onPress,
  action,
  openQuickAccessActions,
}: QuickPinItemProps) {
  const scale = useSharedValue(SMALL)
  const scaled = useAnimatedStyle(() => ({ transform: [{ scale: scale.get() }] }))
  const leave = useEffectEvent(() => {
    animateNextLayout()
    handleRemoveQuickPin?.()
  })

  useEffect(() => {
    scale.set(withTiming(isDeleted ? 0 : 1, MOTION))
    if (!isDeleted) return
    const timer = setTimeout(() => leave(), 2 * MOTION.duration)
    return () => clearTimeout(timer)
  }, [isDeleted, scale])

  // An older or a newer version may have stored a colour that is not there.
  const color: string | undefined = isInactive ? undefined : COLORS[pin.color]

  const content = (
    <>
      <View style={[styles.square, { backgroundColor: getColorByIcon(color) }]}>
        <Icon name={pin.iconName as IconName} size={ICON_SIZE} color={color ?? COLORS.NEUTRAL50} />
      </View>
      <Text type="h6" centered numberOfLines={2} style={styles.title}>
        {pin.title}
      </Text>
    </>
  )

  return (
    <Animated.View style={[styles.tile, { width }, action && styles.inSection, scaled]}>
      {onPress ? (
        <Touchable
          accessibilityLabel={pin.title}
          disabled={isDeleted}
          onPress={onPress}
          style={styles.content}
        >
          {content}
        </Touchable>
      ) : (
        <View style={styles.content}>{content}</View>
      )}
      {action && (
        <PinBadge
          action={action}
          title={pin.title}
          disabled={isDeleted}
          onPress={openQuickAccessActions}
          style={styles.badge}
        />
      )}
    </Animated.View>
  )
}

const SMALL = 0.3
const MOTION = { duration: 150, easing: Easing.linear }
export const SQUARE_SIZE = normalize(52)
const ICON_SIZE = normalize(26)
const PADDING = SPACING.SPACING_8
const GAP = SPACING.SPACING_6
/** With a title of two lines. Pins come into a section and leave it, and what is below stands still. */
export const TILE_HEIGHT = SQUARE_SIZE + GAP + 2 * presets.h6.lineHeight + 2 * PADDING

const styles = StyleSheet.create({
  tile: { alignItems: 'center', paddingVertical: PADDING },
  inSection: { minHeight: TILE_HEIGHT },
  content: {
    alignItems: 'center',
    gap: GAP,
    width: '100%',
  },
  /** The dots of a title that is cut short stand in its margin. */
  title: { paddingHorizontal: SPACING.SPACING_6 },
  square: {
    alignItems: 'center',
    justifyContent: 'center',
    width: SQUARE_SIZE,
    height: SQUARE_SIZE,
    borderRadius: SPACING.SPACING_12,
  },
  /** At the upper right corner of the square, which stands in the middle. */
  badge: {
    position: 'absolute',
    top: SPACING.SPACING_2,
    left: '50%',
    marginLeft: SQUARE_SIZE / 2 - SPACING.SPACING_14,
  },
})
