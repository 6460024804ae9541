/*
 * Draws a pill-shaped button whose content is either a spinner or optional children followed by a
 * label. `type` sets the base look, the boolean flags lay colours over it, and the caller's
 * `style` comes last. Being locked and being disabled are separate states: a locked button stays
 * enabled in `Touchable` but has no press handler, while `disabled` is handed on to it. Screen
 * readers hear both as disabled.
 */
import type { ReactNode } from 'react'
import { ActivityIndicator, type StyleProp, StyleSheet, type TextStyle, View } from 'react-native'
import { Text } from '@/components/Text/Text'
import { presets, type TextType } from '@/components/Text/textStyles'
import { Touchable, type TouchableProps } from '@/components/Touchable/Touchable'
import { COLORS } from '@/core/constants/colors'
import { SCALEWIDTH, SPACING } from '@/core/constants/deviceScale'

export interface ButtonProps extends TouchableProps {
  /** "disabled" looks disabled and ignores presses. Use it while a form is incomplete. */
  type?: 'default' | 'secondary' | 'disabled'
  /**
   * If several flags are set, the later style wins: `danger` over `secondary`, and `secondary`
   * over `primary`.
   */
  primary?: boolean
  secondary?: boolean
  danger?: boolean
  label?: string
  textType?: TextType
  textStyle?: StyleProp<TextStyle>
  loading?: boolean
  /** Rendered before the label. */
  children?: ReactNode
}

export function Button({
  type = 'default',
  primary,
  secondary,
  danger,
  label,
  textType = 'h5',
  textStyle,
  style,
  onPress,
  loading = false,
  disabled,
  children,
  ...rest
}: ButtonProps) {
  // Unlike the `disabled` prop, this type brings its own grey look, so `faint` is not added on top
  // of it.
  const isDisabled = type === 'disabled'
  // Does not use `disabled` while loading, because the button would lose the keyboard focus.
  const isLocked = isDisabled || !onPress || (loading && disabled === undefined)

  // While `loading` is true and `disabled` is not given, the press handler is removed and the
  // press feedback is off. Any given value, even false, switches this lock off, and the caller's
  // `disabled` alone decides. The props in `rest` can replace the label and the whole
  // accessibility state, but not the handler, the opacity or the style. The spinner is as high as
  // a line of the label, so a button with only a label keeps its height when loading starts.
  return (
    <Touchable
      accessibilityLabel={label}
      accessibilityState={{ disabled: isLocked || disabled === true, busy: loading }}
      {...rest}
      activeOpacity={isLocked ? 1 : 0.5}
      disabled={disabled}
      onPress={isLocked ? undefined : onPress}
      style={[
        looks[type],
        styles.pill,
        primary && styles.primary,
        secondary && looks.secondary,
        danger && styles.danger,
        disabled && !loading && !isDisabled && styles.faint,
        style,
      ]}
    >
      {loading ? (
        <ActivityIndicator
          color={COLORS.NEUTRAL90}
          style={{ height: presets[textType].lineHeight }}
        />
      ) : (
        <>
          {children}
          {children && label && <View style={styles.gap} />}
          {label && (
            <Text
              type={textType}
              centered
              danger={danger}
              disable={isDisabled}
              style={[styles.label, textStyle]}
            >
              {label}
            </Text>
          )}
        </>
      )}
    </Touchable>
  )
}

/**
 * Each look has a border of 1, so changing the type changes the colours but not the size.
 */
const looks = StyleSheet.create({
  default: { backgroundColor: COLORS.PRIMARY50, borderWidth: 1, borderColor: COLORS.PRIMARY50 },
  secondary: { backgroundColor: COLORS.NEUTRAL0, borderWidth: 1, borderColor: COLORS.NEUTRAL20 },
  disabled: { backgroundColor: COLORS.NEUTRAL10, borderWidth: 1, borderColor: COLORS.NEUTRAL20 },
})

/**
 * `danger` sets only the border colour and relies on the border width from `looks`. `label` may
 * shrink, so a long text stays inside the pill next to the children.
 */
const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    marginVertical: SPACING.SPACING_8,
    paddingVertical: SPACING.SPACING_12,
    paddingHorizontal: SPACING.SPACING_20,
    borderRadius: SPACING.SPACING_20 * 2,
  },
  primary: { backgroundColor: COLORS.PRIMARY50 },
  danger: { backgroundColor: COLORS.NEUTRAL0, borderColor: COLORS.DANGER50 },
  faint: { opacity: 0.5 },
  gap: { width: SCALEWIDTH(3) },
  label: { flexShrink: 1 },
})
