import { StyleSheet } from 'react-native'
import { KeypadField } from '@/components/KeypadPage/KeypadField'
import { COLORS, normalize } from '@/core/constants'
import type { NumberPattern } from '@/core/money/numberFormat'
import { useTranslate } from '@/core/translation/useTranslate'
import { category } from '@/core/utils/category'
import { useMoneyFormat } from '@/core/utils/useMoneyFormat'
import { type EditedAmount, editedText } from './editedJar'

interface JarAmountFieldProps {
  /** The jar's code. */
  code: string
  amount: EditedAmount
  /** How the amount is written while nothing is typed. */
  formatQuery?: NumberPattern
  /** The keypad types into this jar. */
  isSelected: boolean
  /** The keypad is open: all amounts stand there as they are typed. */
  isFocusInput: boolean
  disabled?: boolean
  onPress: () => void
}

/** An amount of a jar that is typed on the keypad. */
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
          ? formatAmountCalculator(editedText(amount))
          : formatCurrencyIncludeUnitAndSymbol({ value: Number(amount), formatQuery })
      }
      isTyped={isSelected}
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
