import { type ColorValue, type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { Text } from '@/components/Text/Text'
import { Touchable } from '@/components/Touchable/Touchable'
import { COLORS } from '@/core/constants/colors'
import { normalize, SPACING } from '@/core/constants/deviceScale'

export interface KeypadFieldProps {
  /** Whose amount it is, for who hears the screen. */
  label: string
  text: string
  /** The keypad types into it. */
  isTyped: boolean
  isWrong?: boolean
  disabled?: boolean
  color?: ColorValue
  /** Opens the keypad for it. Without it the amount can only be read. */
  onPress?: () => void
  style?: StyleProp<ViewStyle>
}

/** An amount of a `KeypadPage`. */
export function KeypadField({
  label,
  text,
  isTyped,
  isWrong = false,
  disabled = false,
  color = COLORS.NEUTRAL100,
  onPress,
  style,
}: KeypadFieldProps) {
  return (
    <Touchable
      accessibilityLabel={`${label}: ${text}`}
      accessibilityState={{ expanded: isTyped, disabled: disabled || !onPress }}
      debounceTime={0}
      disabled={disabled || !onPress}
      onPress={onPress}
      style={[
        styles.frame,
        disabled && styles.disabled,
        // The frame shows where the keypad types; it needs no ring around it.
        isTyped && [styles.typed, { outlineWidth: 0 }],
        isWrong && styles.wrong,
        style,
      ]}
    >
      <Text bold type={fittingType(text)} numberOfLines={1} color={color}>
        {text}
      </Text>
    </Touchable>
  )
}

/** The longer an amount, the smaller it is written: the largest ones are read whole too. */
function fittingType(text: string) {
  if (text.length > 14) return 'small'
  return text.length > 12 ? 'caption' : 'body3'
}

const styles = StyleSheet.create({
  frame: {
    alignItems: 'flex-end',
    justifyContent: 'center',
    height: normalize(36),
    paddingHorizontal: SPACING.SPACING_8,
    borderWidth: 1,
    borderRadius: SPACING.SPACING_8,
    borderColor: COLORS.NEUTRAL20,
    backgroundColor: COLORS.NEUTRAL0,
  },
  disabled: { backgroundColor: COLORS.NEUTRAL20 },
  typed: { borderColor: COLORS.PRIMARY60, backgroundColor: COLORS.PRIMARY10 },
  wrong: { borderColor: COLORS.DANGER50 },
})
