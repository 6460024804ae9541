import { type ReactNode, useId } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Icon } from '@/components/Icon/Icon'
import { ErrorMessage } from '@/components/Input/ErrorMessage'
import { FieldLabel } from '@/components/Input/FieldLabel'
import { FIELD_FRAME } from '@/components/Input/fieldFrame'
import { tellError } from '@/components/Input/tellError'
import { Text } from '@/components/Text/Text'
import { Touchable } from '@/components/Touchable/Touchable'
import { COLORS } from '@/core/constants/colors'
import { normalize } from '@/core/constants/deviceScale'
import type { IconName } from '@/core/constants/iconNames'

interface FieldButtonProps {
  label: string
  /** The field above says enough to who sees it. */
  isLabelHidden?: boolean
  value: string
  /** The value only says what to do. */
  isPlaceholder?: boolean
  /** Stands at the right end. */
  icon: IconName
  /** Draws a star after the label. */
  isRequire?: boolean
  errorMessage?: string
  /** Whether what a press opens on the same screen is open. */
  isExpanded?: boolean
  onPress?: () => void
  /** Of the frame. */
  style?: StyleProp<ViewStyle>
  /** Drawn before the value. */
  children?: ReactNode
}

/** A field whose value is chosen elsewhere, as on a wheel or a sheet that a press opens. */
export function FieldButton({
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
}: FieldButtonProps) {
  const messageId = useId()

  return (
    <View>
      {!isLabelHidden && <FieldLabel label={label} isRequire={isRequire} />}
      <Touchable
        accessibilityLabel={`${label.replace(/:$/, '')}: ${value}`}
        accessibilityState={{ expanded: isExpanded }}
        {...(errorMessage && tellError(messageId, errorMessage))}
        onPress={onPress}
        style={[styles.frame, !!errorMessage && styles.error, style]}
      >
        {children}
        <Text
          type="body1"
          numberOfLines={1}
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
  frame: FIELD_FRAME,
  error: { borderColor: COLORS.DANGER50 },
  value: { flex: 1 },
})
