import { type ColorValue, type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { Icon } from '@/components/Icon/Icon'
import { useIconButtonLabel } from '@/components/Icon/useIconButtonLabel'
import { skipTabProps } from '@/components/Input/frameFocus'
import { Touchable } from '@/components/Touchable/Touchable'
import { COLORS } from '@/core/constants/colors'
import { normalize, SCALEWIDTH, SPACING } from '@/core/constants/deviceScale'
import type { IconName } from '@/core/constants/iconNames'

interface IconographyProps {
  name?: IconName
  iconSize?: number
  size?: number
  borderRadius?: number
  backgroundColor?: ColorValue
  iconColor?: ColorValue
  isShadow?: boolean
  disabled?: boolean
  style?: StyleProp<ViewStyle>
  accessibilityLabel?: string
  /** Whether the Tab key skips the button. */
  isMouseOnly?: boolean
  onPress?: () => void
}

/** Small buttons also react to touches around them, up to this size. */
const MIN_TOUCH_SIZE = normalize(40)

/** A round button with an icon, for example to go back or to close a screen. */
export function Iconography({
  name = 'account',
  iconSize = SCALEWIDTH(4),
  size = SCALEWIDTH(8.5),
  borderRadius = SPACING.SPACING_20,
  backgroundColor = COLORS.NEUTRAL0,
  iconColor = COLORS.NEUTRAL100,
  isShadow = false,
  disabled = false,
  style,
  accessibilityLabel,
  isMouseOnly = false,
  onPress,
}: IconographyProps) {
  const label = useIconButtonLabel(name)
  // Headers add an invisible copy of the back button on the right, so that the title stays centred.
  const isInvisible = iconColor === COLORS.TRANSPARENT

  return (
    <Touchable
      {...(isMouseOnly && skipTabProps)}
      accessibilityLabel={accessibilityLabel ?? label}
      activeOpacity={1}
      disabled={disabled}
      hitSlop={size < MIN_TOUCH_SIZE ? (MIN_TOUCH_SIZE - size) / 2 : undefined}
      isHideTouchable={isInvisible}
      onPress={onPress}
      style={[
        styles.center,
        style,
        { width: size, height: size, borderRadius, backgroundColor },
        isShadow && styles.shadow,
      ]}
    >
      <Icon name={name} size={iconSize} color={iconColor} />
    </Touchable>
  )
}

const styles = StyleSheet.create({
  center: { alignItems: 'center', justifyContent: 'center' },
  shadow: {
    shadowColor: COLORS.NEUTRAL100,
    shadowOffset: { width: 0, height: 2 },
    shadowOpacity: 0.25,
    shadowRadius: 3.84,
    elevation: 5,
  },
})
