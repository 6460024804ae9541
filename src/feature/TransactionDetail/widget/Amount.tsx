import { Text, type TextProps } from '@/components/Text/Text'
import { useMoneyFormat } from '@/core/utils/useMoneyFormat'

interface AmountProps extends Omit<TextProps, 'children'> {
  value?: number | null
  currency?: string | null
  /** Before the amount. */
  sign?: string
}

/** Money as a transaction holds it: with decimals only where it has some. */
export function Amount({ value, currency, sign = '', ...text }: AmountProps) {
  const { formatCurrencyIncludeUnitAndSymbol } = useMoneyFormat()
  const money = formatCurrencyIncludeUnitAndSymbol({
    value: value ?? 0,
    currencyCode: currency ?? '',
    formatQuery: '0,0[.]00',
  })

  return (
    <Text {...text}>
      {sign}
      {money}
    </Text>
  )
}
