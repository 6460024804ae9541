import { useState } from 'react'
import { type ColorValue, type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { sumSize } from '@/components/AnimatedCounter/sumSize'
import { Text } from '@/components/Text/Text'
import { Touchable } from '@/components/Touchable/Touchable'
import { COLORS } from '@/core/constants/colors'
import { normalize, SPACING } from '@/core/constants/deviceScale'
import { FONTS } from '@/core/constants/fonts'

export interface KeypadFieldProps {
  /** Whose amount it is, for who hears the screen. */
  label: string
  text: string
  /**
   * The texts of all fields as wide as this one, itself among them: they are written in one size,
   * chosen by that width. Without them the field is as wide as its amount.
   */
  among?: readonly string[]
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
  among,
  isTyped,
  isWrong = false,
  disabled = false,
  color = COLORS.NEUTRAL100,
  onPress,
  style,
}: KeypadFieldProps) {
  const [width, setWidth] = useState<number>()
  const fontSize =
    among && width !== undefined
      ? sumSize(among, width - 2 * (PADDING + BORDER), FONTS.SIZE.body3)
      : undefined

  return (
    <Touchable
      accessibilityLabel={`${label}: ${text}`}
      accessibilityState={{ expanded: isTyped, disabled: disabled || !onPress }}
      debounceTime={0}
      disabled={disabled || !onPress}
      onPress={onPress}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={[
        styles.frame,
        disabled && styles.disabled,
        // The frame shows where the keypad types; it needs no ring around it.
        isTyped && [styles.typed, { outlineWidth: 0 }],
        isWrong && styles.wrong,
        style,
      ]}
    >
      <Text
        bold
        type="body3"
        numberOfLines={1}
        color={color}
        style={fontSize !== undefined && { fontSize }}
      >
        {text}
      </Text>
    </Touchable>
  )
}

const PADDING = SPACING.SPACING_8
const BORDER = 1

const styles = StyleSheet.create({
  frame: {
    alignItems: 'flex-end',
    justifyContent: 'center',
    height: normalize(36),
    paddingHorizontal: PADDING,
    borderWidth: BORDER,
    borderRadius: SPACING.SPACING_8,
    borderColor: COLORS.NEUTRAL20,
    backgroundColor: COLORS.NEUTRAL0,
  },
  disabled: { backgroundColor: COLORS.NEUTRAL20 },
  typed: { borderColor: COLORS.PRIMARY60, backgroundColor: COLORS.PRIMARY10 },
  wrong: { borderColor: COLORS.DANGER50 },
})
