/*
 * Shows a jar's part in one of two forms: as typed while the user edits it, and fully formatted
 * otherwise. A press hands the jar's type to `onTouchInput`, which selects the jar in
 * `useJarBudgeting`. The keypad then changes the split, and the new text arrives here through
 * `part`.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { KeypadField } from '@/components/KeypadPage/KeypadField'
import { formatJarAmount, type JarPart } from '@/core/money/jarSplit'
import { formatPlainAmount } from '@/core/money/typedAmount'
import { useTranslate } from '@/core/translation/useTranslate'
import { category } from '@/core/utils/category'
import { useMoneyFormat } from '@/core/utils/useMoneyFormat'
import type { JarProps } from './jarLayoutProps'

interface JarPartFieldProps extends Omit<JarProps, 'currencyCode'> {
  style?: StyleProp<ViewStyle>
}

/**
 * A field for the part of an income that a jar receives. The user enters an amount or a percentage,
 * depending on `selectedUnit`.
 */
export function JarPartField({
  parts,
  part,
  selectedUnit,
  isActive,
  onTouchInput,
  style,
}: JarPartFieldProps) {
  const { tText } = useTranslate()
  const { formatAmountCalculator } = useMoneyFormat()
  // Also used for `sameSizeTexts`, where every jar appears in this form, even the one being
  // edited.
  const formatPart = ({ percent, add }: JarPart) =>
    selectedUnit === 'PERCENT' ? `${percent}%` : formatAmountCalculator(formatPlainAmount(add))
  // Matches the value that `useJarKeypadProps` gives the keypad, apart from the locale's
  // formatting of amounts. For 25 percent, it is "25" without the sign.
  const typedValue =
    selectedUnit === 'PERCENT'
      ? String(part.percent)
      : formatAmountCalculator(formatJarAmount(part))

  return (
    <KeypadField
      label={tText(category(part.type).category)}
      text={isActive ? typedValue : formatPart(part)}
      sameSizeTexts={parts.map(formatPart)}
      isActive={isActive}
      onPress={() => onTouchInput(part.type)}
      style={style}
    />
  )
}
