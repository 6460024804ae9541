import { type ColorValue, type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { FittedText } from '@/components/FittedText/FittedText'
import { getRequiredTextWidth } from '@/components/FittedText/fitFontSize'
import { Text } from '@/components/Text/Text'
import { Touchable } from '@/components/Touchable/Touchable'
import { COLORS } from '@/core/constants/colors'
import { normalize, SPACING } from '@/core/constants/deviceScale'
import { FONTS } from '@/core/constants/fonts'

export interface KeypadFieldProps {
  /** Screen readers announce this name before the amount. */
  label: string
  text: string
  /**
   * The texts of all fields that must have the same width and font size as this one. If omitted, the field is
   * as wide as its own text.
   */
  sameSizeTexts?: readonly string[]
  isActive: boolean
  hasError?: boolean
  disabled?: boolean
  color?: ColorValue
  /** Opens the keypad. Omit this for a field that cannot be edited. */
  onPress?: () => void
  style?: StyleProp<ViewStyle>
}

/** An amount that users edit with the keypad of a `KeypadPage`. */
export function KeypadField({
  label,
  text,
  sameSizeTexts,
  isActive,
  hasError = false,
  disabled = false,
  color = COLORS.NEUTRAL100,
  onPress,
  style,
}: KeypadFieldProps) {
  const textProps = { bold: true, type: 'body3', color } as const

  return (
    <Touchable
      accessibilityLabel={`${label}: ${text}`}
      accessibilityState={{ expanded: isActive, disabled: disabled || !onPress }}
      debounceTime={0}
      disabled={disabled || !onPress}
      onPress={onPress}
      style={[
        styles.frame,
        sameSizeTexts && [
          styles.wide,
          { flexBasis: getRequiredTextWidth(sameSizeTexts, FONTS.SIZE.body3) + EXTRA_WIDTH },
        ],
        disabled && styles.disabled,
        // Hides the focus outline while the user is editing, because the frame is already highlighted.
        isActive && [styles.typed, { outlineWidth: 0 }],
        hasError && styles.wrong,
        style,
      ]}
    >
      {sameSizeTexts ? (
        <FittedText
          {...textProps}
          text={text}
          sameSizeTexts={[text, ...sameSizeTexts]}
          style={styles.sum}
        />
      ) : (
        <Text {...textProps}>{text}</Text>
      )}
    </Touchable>
  )
}

const PADDING = SPACING.SPACING_8
const BORDER = 1
const EXTRA_WIDTH = 2 * (PADDING + BORDER)

const styles = StyleSheet.create({
  frame: {
    alignItems: 'flex-end',
    justifyContent: 'center',
    minHeight: normalize(36),
    paddingHorizontal: PADDING,
    borderWidth: BORDER,
    borderRadius: SPACING.SPACING_8,
    borderColor: COLORS.NEUTRAL20,
    backgroundColor: COLORS.NEUTRAL0,
  },
  wide: { flexGrow: 1, flexShrink: 1 },
  sum: { textAlign: 'right' },
  disabled: { backgroundColor: COLORS.NEUTRAL20 },
  typed: { borderColor: COLORS.PRIMARY60, backgroundColor: COLORS.PRIMARY10 },
  wrong: { borderColor: COLORS.DANGER50 },
})
