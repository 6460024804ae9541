import { StyleSheet } from 'react-native'
import { KeypadField } from '@/components/KeypadPage/KeypadField'
import { COLORS, normalize } from '@/core/constants'
import type { NumberPattern } from '@/core/money/numberFormat'
import { useTranslate } from '@/core/translation/useTranslate'
import { category } from '@/core/utils/category'
import { useMoneyFormat } from '@/core/utils/useMoneyFormat'
import { type EditedAmount, formatEditedAmount } from './editedJar'

interface JarAmountFieldProps {
  /** The jar's code. */
  code: string
  amount: EditedAmount
  /** The number format while the numeric keypad is closed. */
  formatQuery?: NumberPattern
  /** Whether the user is editing this amount. */
  isSelected: boolean
  /** Whether the numeric keypad is open. All fields then show their amounts in full. */
  isFocusInput: boolean
  disabled?: boolean
  onPress: () => void
}

/** A field for an amount of a jar. Pressing the field opens the numeric keypad. */
export function JarAmountField({
  code,
  amount,
  formatQuery,
  isSelected,
  isFocusInput,
  disabled,
  onPress,
}: JarAmountFieldProps) {
  const { tText } = useTranslate()
  const { formatAmountCalculator, formatCurrencyIncludeUnitAndSymbol } = useMoneyFormat()

  return (
    <KeypadField
      label={tText(category(code).category)}
      text={
        isFocusInput
          ? formatAmountCalculator(formatEditedAmount(amount))
          : formatCurrencyIncludeUnitAndSymbol({ value: Number(amount), formatQuery })
      }
      isActive={isSelected}
      disabled={disabled}
      color={disabled ? COLORS.NEUTRAL50 : undefined}
      onPress={onPress}
      style={styles.field}
    />
  )
}

const styles = StyleSheet.create({
  field: { minWidth: normalize(116), minHeight: normalize(40) },
})
