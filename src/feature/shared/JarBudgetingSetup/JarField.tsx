import type { StyleProp, ViewStyle } from 'react-native'
import { KeypadField } from '@/components/KeypadPage/KeypadField'
import { typedText } from '@/core/money/jarSplit'
import { writeAmount } from '@/core/money/typedAmount'
import { useTranslate } from '@/core/translation/useTranslate'
import { category } from '@/core/utils/category'
import { useMoneyFormat } from '@/core/utils/useMoneyFormat'
import type { JarProps } from './jarLayout'

interface JarFieldProps extends Omit<JarProps, 'currencyCode'> {
  style?: StyleProp<ViewStyle>
}

/** The amount or the percentage of a jar's part, whichever is typed. */
export function JarField({ part, selectedUnit, isTyped, onTouchInput, style }: JarFieldProps) {
  const { tText } = useTranslate()
  const { formatAmountCalculator } = useMoneyFormat()
  const percent = isTyped ? String(part.percent) : `${part.percent}%`
  const amount = isTyped ? typedText(part) : writeAmount(part.add)

  return (
    <KeypadField
      label={tText(category(part.type).category)}
      text={selectedUnit === 'PERCENT' ? percent : formatAmountCalculator(amount)}
      isTyped={isTyped}
      onPress={() => onTouchInput(part.type)}
      style={style}
    />
  )
}
