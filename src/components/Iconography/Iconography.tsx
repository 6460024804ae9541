import { type ColorValue, type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { Icon } from '@/components/Icon/Icon'
import { useControlLabel } from '@/components/Icon/useControlLabel'
import { leftOutByTab } from '@/components/Input/frameFocus'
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
  /** Who moves by keys can do without the button. */
  isForMouse?: boolean
  onPress?: () => void
}

/** What a finger hits without aiming; a smaller disc is felt beyond its edge. */
const TOUCH_SIZE = normalize(40)

/** One icon in a disc: the back, close and menu button of headers. */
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
  isForMouse = false,
  onPress,
}: IconographyProps) {
  const label = useControlLabel(name)
  // Headers keep their title in the middle with a twin of the back button that nobody sees.
  const isTwin = iconColor === COLORS.TRANSPARENT

  return (
    <Touchable
      {...(isForMouse && leftOutByTab)}
      accessibilityLabel={accessibilityLabel ?? label}
      activeOpacity={1}
      disabled={disabled}
      hitSlop={size < TOUCH_SIZE ? (TOUCH_SIZE - size) / 2 : undefined}
      isHideTouchable={isTwin}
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
