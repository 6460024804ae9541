import { type ColorValue, type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { Sum } from '@/components/Sum/Sum'
import { sumRoom } from '@/components/Sum/sumSize'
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
   * The texts of all fields as wide as this one: they are written in one size, chosen by that width.
   * It takes what its line leaves, or wraps it. Without them the field is as wide as its amount.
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
  const look = { bold: true, type: 'body3', color } as const

  return (
    <Touchable
      accessibilityLabel={`${label}: ${text}`}
      accessibilityState={{ expanded: isTyped, disabled: disabled || !onPress }}
      debounceTime={0}
      disabled={disabled || !onPress}
      onPress={onPress}
      style={[
        styles.frame,
        among && [styles.wide, { flexBasis: sumRoom(among, FONTS.SIZE.body3) + BESIDE }],
        disabled && styles.disabled,
        // The frame shows where the keypad types; it needs no ring around it.
        isTyped && [styles.typed, { outlineWidth: 0 }],
        isWrong && styles.wrong,
        style,
      ]}
    >
      {among ? (
        <Sum {...look} text={text} among={[text, ...among]} style={styles.sum} />
      ) : (
        <Text {...look}>{text}</Text>
      )}
    </Touchable>
  )
}

const PADDING = SPACING.SPACING_8
const BORDER = 1
/** What a field has beside its amount. */
const BESIDE = 2 * (PADDING + BORDER)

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
