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

/** The amount or the percentage of a jar's part, whichever is typed. */
export function JarField({
  parts,
  part,
  selectedUnit,
  isTyped,
  onTouchInput,
  style,
}: JarFieldProps) {
  const { tText } = useTranslate()
  const { formatAmountCalculator } = useMoneyFormat()
  const written = ({ percent, add }: JarPart) =>
    selectedUnit === 'PERCENT' ? `${percent}%` : formatAmountCalculator(writeAmount(add))
  const typed =
    selectedUnit === 'PERCENT' ? String(part.percent) : formatAmountCalculator(typedText(part))

  return (
    <KeypadField
      label={tText(category(part.type).category)}
      text={isTyped ? typed : written(part)}
      among={parts.map(written)}
      isTyped={isTyped}
      onPress={() => onTouchInput(part.type)}
      style={style}
    />
  )
}
