/*
 * Wraps a single icon in a `Touchable` and makes sure that it has a spoken name. The icon name
 * serves twice, for the picture and for the default label, and an explicit `accessibilityLabel`
 * takes precedence.
 */
import { type ColorValue, type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { Icon } from '@/components/Icon/Icon'
import { useIconButtonLabel } from '@/components/Icon/useIconButtonLabel'
import { Touchable, type TouchableProps } from '@/components/Touchable/Touchable'
import { COLORS } from '@/core/constants/colors'
import type { IconName } from '@/core/constants/iconNames'

interface ButtonIconProps extends Pick<TouchableProps, 'debounceTime'> {
  name: IconName
  size?: number
  color?: ColorValue
  style?: StyleProp<ViewStyle>
  disabled?: boolean
  /** Hides the button but keeps its space. */
  isTransparent?: boolean
  accessibilityLabel?: string
  onPress?: () => void
}

export function ButtonIcon({
  name,
  size,
  color = COLORS.NEUTRAL100,
  style,
  disabled,
  isTransparent,
  accessibilityLabel,
  debounceTime,
  onPress,
}: ButtonIconProps) {
  // Called even when the caller gives a label, because hooks must run on each render in the same
  // order.
  const label = useIconButtonLabel(name)

  // `hitSlop` asks for 10 more units on each side, so a box of 24 would react over 44 without
  // looking larger.
  return (
    <Touchable
      accessibilityLabel={accessibilityLabel ?? label}
      debounceTime={debounceTime}
      disabled={disabled}
      hitSlop={10}
      isHideTouchable={isTransparent}
      onPress={onPress}
      style={[styles.center, style]}
    >
      <Icon name={name} size={size} color={color} />
    </Touchable>
  )
}

const styles = StyleSheet.create({
  center: { alignItems: 'center', justifyContent: 'center' },
})
