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
  /** Whether the tile always has space for a title of two lines. */
  hasFixedHeight?: boolean
  /** Whether the user has no access to the pinned page at the moment. */
  isInactive?: boolean
  /** Whether the pin was removed. The tile then shrinks and disappears. */
  isDeleted?: boolean
  /** Called when the tile of a removed pin has disappeared. */
  handleRemoveQuickPin?: () => void
  /** Opens the pinned page. Without this function, only the button at the corner can be pressed. */
  onPress?: () => void
  /** What the button at the corner does. Without it, the tile has no such button. */
  action?: PinAction
  openQuickAccessActions?: () => void
}

/** A tile with the icon and the title of a pin. */
export function QuickPinItem({
  pin,
  width,
  hasFixedHeight = false,
  isInactive = false,
  isDeleted = false,
  handleRemoveQuickPin,
  onPress,
  action,
  openQuickAccessActions,
}: QuickPinItemProps) {
  const scale = useSharedValue(INITIAL_SCALE)
  const scaleStyle = useAnimatedStyle(() => ({ transform: [{ scale: scale.get() }] }))
  const finishRemoval = useEffectEvent(() => {
    animateNextLayout()
    handleRemoveQuickPin?.()
  })

  useEffect(() => {
    scale.set(withTiming(isDeleted ? 0 : 1, ANIMATION))
    if (!isDeleted) return
    const timer = setTimeout(() => finishRemoval(), 2 * ANIMATION.duration)
    return () => clearTimeout(timer)
  }, [isDeleted, scale])

  // Another version of the app may have stored the pin with a colour that this version does not
  // have.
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
    <Animated.View
      style={[styles.tile, { width }, hasFixedHeight && styles.fixedHeight, scaleStyle]}
    >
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

const INITIAL_SCALE = 0.3
const ANIMATION = { duration: 150, easing: Easing.linear }
export const PIN_SQUARE_SIZE = normalize(52)
const ICON_SIZE = normalize(26)
const PADDING = SPACING.SPACING_8
const GAP = SPACING.SPACING_6
/**
 * High enough for a title of two lines, so that adding or removing pins does not move the content
 * below.
 */
export const PIN_TILE_HEIGHT = PIN_SQUARE_SIZE + GAP + 2 * presets.h6.lineHeight + 2 * PADDING

const styles = StyleSheet.create({
  tile: { alignItems: 'center', paddingVertical: PADDING },
  fixedHeight: { minHeight: PIN_TILE_HEIGHT },
  content: {
    alignItems: 'center',
    gap: GAP,
    width: '100%',
  },
  /** Leaves space for the ellipsis of a long title. */
  title: { paddingHorizontal: SPACING.SPACING_2 },
  square: {
    alignItems: 'center',
    justifyContent: 'center',
    width: PIN_SQUARE_SIZE,
    height: PIN_SQUARE_SIZE,
    borderRadius: SPACING.SPACING_12,
  },
  /** Place the badge at the top right corner of the icon. */
  badge: {
    position: 'absolute',
    top: SPACING.SPACING_2,
    left: '50%',
    marginLeft: PIN_SQUARE_SIZE / 2 - SPACING.SPACING_14,
  },
})
