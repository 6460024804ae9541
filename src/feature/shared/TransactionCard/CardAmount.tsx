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

/** An amount without a plus or minus sign. Its colour shows whether it is an expense or income. */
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
 * Leaves about half of the row for the description. The width is fixed, because measuring each row
 * would make long lists slow.
 */
const MAX_WIDTH = SCREEN_WIDTH * 0.45

function fitFontSizeToRow(amount: string, defaultSize: number) {
  const { fontSize } = fitFontSize([amount], MAX_WIDTH, defaultSize)
  return fontSize < defaultSize && { fontSize }
}
