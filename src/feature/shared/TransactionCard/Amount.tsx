import { Text, type TextProps } from '@/components/Text/Text'
import { useMoneyFormat } from '@/core/utils/useMoneyFormat'

interface AmountProps extends TextProps {
  value: number
  currency: string
}

/** An amount without a sign: its colour tells what it is. */
export function Amount({ value, currency, ...text }: AmountProps) {
  const { formatCurrencyIncludeUnitAndSymbol } = useMoneyFormat()

  return (
    <Text numberOfLines={1} {...text}>
      {formatCurrencyIncludeUnitAndSymbol({
        value,
        currencyCode: currency,
        formatQuery: '0,0[.]00',
      })}
    </Text>
  )
}
