/*
 * Draws a small box with a tick, either as a control or as a mere picture, depending on whether
 * the caller passes `onPress`. It holds no state: the caller owns `checked` and updates it after a
 * press.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Icon } from '@/components/Icon/Icon'
import { Touchable } from '@/components/Touchable/Touchable'
import { COLORS } from '@/core/constants/colors'
import { SPACING } from '@/core/constants/deviceScale'

interface CheckBoxProps {
  checked?: boolean
  disabled?: boolean
  /** Omit this if the whole row can be pressed. */
  onPress?: () => void
  customContainerStyle?: StyleProp<ViewStyle>
  accessibilityLabel?: string
}

export function CheckBox({
  checked = false,
  disabled = false,
  onPress,
  customContainerStyle,
  accessibilityLabel,
}: CheckBoxProps) {
  // Later entries win, so the checked colours override a border or background colour from
  // `customContainerStyle`.
  const boxStyle = [
    styles.box,
    customContainerStyle,
    checked && styles.checked,
    disabled && styles.disabled,
  ]
  // The tick is rendered in both states. It has the default background colour of the box, so it
  // shows only once the checked style fills the box.
  const tick = <Icon name="check" size={SPACING.SPACING_14} color={COLORS.NEUTRAL0} />
  // This variant has no role, label or state for screen readers, so the row around it must
  // announce them.
  if (!onPress) return <View style={boxStyle}>{tick}</View>

  return (
    <Touchable
      accessibilityRole="checkbox"
      accessibilityLabel={accessibilityLabel}
      accessibilityState={{ checked, disabled }}
      disabled={disabled}
      hitSlop={15}
      onPress={onPress}
      style={boxStyle}
    >
      {tick}
    </Touchable>
  )
}

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    width: SPACING.SPACING_18,
    height: SPACING.SPACING_18,
    borderWidth: 2,
    borderRadius: SPACING.SPACING_4,
    borderColor: COLORS.NEUTRAL20,
    backgroundColor: COLORS.NEUTRAL0,
  },
  checked: { borderColor: COLORS.PRIMARY60, backgroundColor: COLORS.PRIMARY60 },
  disabled: { opacity: 0.5 },
})
