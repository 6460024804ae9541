import { FittedText } from '@/components/FittedText/FittedText'
import { Text, type TextProps } from '@/components/Text/Text'
import { useMoneyFormat } from '@/core/utils/useMoneyFormat'

interface TransactionAmountProps extends Omit<TextProps, 'children' | 'style'> {
  value?: number | null
  currency?: string | null
  /** Precedes the amount. */
  sign?: string
  /** Shrinks the text to fit. Set if the amount has a line to itself. */
  isAlone?: boolean
}

/** Shows an amount with its currency. Whole numbers have no decimals. */
export function TransactionAmount({
  value,
  currency,
  sign = '',
  isAlone = false,
  ...text
}: TransactionAmountProps) {
  const { formatCurrencyIncludeUnitAndSymbol } = useMoneyFormat()
  const money = formatCurrencyIncludeUnitAndSymbol({
    value: value ?? 0,
    currencyCode: currency ?? '',
    formatQuery: '0,0[.]00',
  })

  if (isAlone) return <FittedText {...text} text={sign + money} />
  return (
    <Text {...text}>
      {sign}
      {money}
    </Text>
  )
}
