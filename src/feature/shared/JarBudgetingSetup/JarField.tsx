/*
 * Turns a jar's part into the text of a keypad field and reports a press with the jar's type. The
 * field does not change the part itself; typed keys reach the split through the keypad.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { KeypadField } from '@/components/KeypadPage/KeypadField'
import { type JarPart, typedText } from '@/core/money/jarSplit'
import { writeAmount } from '@/core/money/typedAmount'
import { useTranslate } from '@/core/translation/useTranslate'
import { category } from '@/core/utils/category'
import { useMoneyFormat } from '@/core/utils/useMoneyFormat'
import type { JarProps } from './jarLayout'

interface JarFieldProps extends Omit<JarProps, 'currencyCode'> {
  style?: StyleProp<ViewStyle>
}

/** The field for a jar's part of the income, in the selected unit. */
export function JarField({
  parts,
  part,
  selectedUnit,
  isActive,
  onTouchInput,
  style,
}: JarFieldProps) {
  const { tText } = useTranslate()
  const { formatAmountCalculator } = useMoneyFormat()
  // Formats a part that is not being typed. It is also applied to all parts, so that the field
  // knows the texts of the other jars.
  const formatPart = ({ percent, add }: JarPart) =>
    selectedUnit === 'PERCENT' ? `${percent}%` : formatAmountCalculator(writeAmount(add))
  // Has no percent sign, unlike `formatPart`: 25 percent is "25" while typed and "25%" otherwise.
  const typedValue =
    selectedUnit === 'PERCENT' ? String(part.percent) : formatAmountCalculator(typedText(part))

  return (
    <KeypadField
      label={tText(category(part.type).category)}
      text={isActive ? typedValue : formatPart(part)}
      among={parts.map(formatPart)}
      isTyped={isActive}
      onPress={() => onTouchInput(part.type)}
      style={style}
    />
  )
}
