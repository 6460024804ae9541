import { sumSize } from '@/components/Sum/sumSize'
import { Text, type TextProps } from '@/components/Text/Text'
import { presets, type TextType } from '@/components/Text/textStyles'
import { SCREEN_WIDTH } from '@/core/constants'
import { useMoneyFormat } from '@/core/utils/useMoneyFormat'

interface AmountProps extends TextProps {
  type: TextType
  value: number
  currency: string
}

/** An amount without a sign: its colour tells what it is. */
export function Amount({ type, value, currency, ...text }: AmountProps) {
  const { formatCurrencyIncludeUnitAndSymbol } = useMoneyFormat()
  const amount = formatCurrencyIncludeUnitAndSymbol({
    value,
    currencyCode: currency,
    formatQuery: '0,0[.]00',
  })

  return (
    <Text type={type} {...text} style={sizeInRow(amount, presets[type].fontSize)}>
      {amount}
    </Text>
  )
}

/** Half of a row is left to the note. Rows are many: none of them measures itself. */
const ROOM = SCREEN_WIDTH * 0.45

function sizeInRow(amount: string, usual: number) {
  const { fontSize } = sumSize([amount], ROOM, usual)
  return fontSize < usual && { fontSize }
}
