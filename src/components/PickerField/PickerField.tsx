import { type ReactNode, useId } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Icon } from '@/components/Icon/Icon'
import { ErrorMessage } from '@/components/Input/ErrorMessage'
import { FieldLabel } from '@/components/Input/FieldLabel'
import { FIELD_FRAME } from '@/components/Input/fieldFrame'
import { getErrorProps } from '@/components/Input/getErrorProps'
import { INPUT_HEIGHT } from '@/components/Input/inputHeight'
import { Text } from '@/components/Text/Text'
import { Touchable } from '@/components/Touchable/Touchable'
import { COLORS } from '@/core/constants/colors'
import { normalize, SPACING } from '@/core/constants/deviceScale'
import type { IconName } from '@/core/constants/iconNames'

interface PickerFieldProps {
  label: string
  /** Hides the label on the screen, but screen readers still announce it. */
  isLabelHidden?: boolean
  value: string
  /** Whether `value` is a hint, such as "Select a recipient", and not a selected value. */
  isPlaceholder?: boolean
  icon: IconName
  isRequire?: boolean
  errorMessage?: string
  /** Whether the picker is open. Omit this if the field opens another screen. */
  isExpanded?: boolean
  onPress?: () => void
  style?: StyleProp<ViewStyle>
  /** Appears before the value. */
  children?: ReactNode
}

/** A form field that opens a picker, such as a date wheel or a list. */
export function PickerField({
  label,
  isLabelHidden = false,
  value,
  isPlaceholder = false,
  icon,
  isRequire,
  errorMessage,
  isExpanded,
  onPress,
  style,
  children,
}: PickerFieldProps) {
  const messageId = useId()

  return (
    <View>
      {!isLabelHidden && <FieldLabel label={label} isRequire={isRequire} />}
      <Touchable
        accessibilityLabel={`${label.replace(/:$/, '')}: ${value}`}
        accessibilityState={{ expanded: isExpanded }}
        {...(errorMessage && getErrorProps(messageId, errorMessage))}
        onPress={onPress}
        style={[styles.frame, !!errorMessage && styles.error, style]}
      >
        {children}
        <Text
          type="body1"
          numberOfLines={3}
          color={isPlaceholder ? COLORS.NEUTRAL50 : COLORS.NEUTRAL100}
          style={styles.value}
        >
          {value}
        </Text>
        <Icon name={icon} size={normalize(25)} color={COLORS.NEUTRAL40} />
      </Touchable>
      {errorMessage ? (
        <ErrorMessage id={messageId} message={errorMessage} frameStyle={[styles.frame, style]} />
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  // The field grows with its text, so that a long e-mail address is not cut off.
  frame: {
    ...FIELD_FRAME,
    height: 'auto',
    minHeight: INPUT_HEIGHT,
    paddingVertical: SPACING.SPACING_4,
  },
  error: { borderColor: COLORS.DANGER50 },
  value: { flex: 1 },
})
