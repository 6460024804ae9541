import { fitFontSize } from '@/components/FittedText/fitFontSize'
import { Text, type TextProps } from '@/components/Text/Text'
import { presets, type TextType } from '@/components/Text/textStyles'
import { SCREEN_WIDTH } from '@/core/constants'
import { useMoneyFormat } from '@/core/utils/useMoneyFormat'

interface CardAmountProps extends TextProps {
  type: TextType
  value: number
  currency: string
}

/** An amount without a sign. Its colour shows the type of the transaction. */
export function CardAmount({ type, value, currency, ...text }: CardAmountProps) {
  const { formatCurrencyIncludeUnitAndSymbol } = useMoneyFormat()
  const amount = formatCurrencyIncludeUnitAndSymbol({
    value,
    currencyCode: currency,
    formatQuery: '0,0[.]00',
  })

  return (
    <Text type={type} {...text} style={fitFontSizeToRow(amount, presets[type].fontSize)}>
      {amount}
    </Text>
  )
}

/**
 * Leaves half of the row for the note. The width is fixed, because measuring every row would be
 * slow.
 */
const MAX_WIDTH = SCREEN_WIDTH * 0.45

function fitFontSizeToRow(amount: string, defaultSize: number) {
  const { fontSize } = fitFontSize([amount], MAX_WIDTH, defaultSize)
  return fontSize < defaultSize && { fontSize }
}
