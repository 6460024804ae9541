import { Sum } from '@/components/Sum/Sum'
import { Text, type TextProps } from '@/components/Text/Text'
import { useMoneyFormat } from '@/core/utils/useMoneyFormat'

interface AmountProps extends Omit<TextProps, 'children' | 'style'> {
  value?: number | null
  currency?: string | null
  /** Before the amount. */
  sign?: string
  /** It has a line to itself. */
  isAlone?: boolean
}

/** Money as a transaction holds it: with decimals only where it has some. */
export function Amount({ value, currency, sign = '', isAlone = false, ...text }: AmountProps) {
  const { formatCurrencyIncludeUnitAndSymbol } = useMoneyFormat()
  const money = formatCurrencyIncludeUnitAndSymbol({
    value: value ?? 0,
    currencyCode: currency ?? '',
    formatQuery: '0,0[.]00',
  })

  if (isAlone) return <Sum {...text} text={sign + money} />
  return (
    <Text {...text}>
      {sign}
      {money}
    </Text>
  )
}
