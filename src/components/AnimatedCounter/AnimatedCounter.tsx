import { type ColorValue, type StyleProp, StyleSheet, type TextStyle } from 'react-native'
import { FittedText } from '@/components/FittedText/FittedText'
import { Text } from '@/components/Text/Text'
import { COLORS } from '@/core/constants/colors'
import { normalize } from '@/core/constants/deviceScale'
import { useMoneyFormat } from '@/core/utils/useMoneyFormat'
import { useCountUp } from './useCountUp'

interface AnimatedCounterProps {
  number: number
  color?: ColorValue
  style?: StyleProp<TextStyle>
  styleSymbol?: StyleProp<TextStyle>
}

/** Shows an amount of money that counts up from 0 when it appears. */
export function AnimatedCounter({
  number,
  color = COLORS.PRIMARY80,
  style,
  styleSymbol,
}: AnimatedCounterProps) {
  const count = useCountUp(number)
  const { formatCurrencyIncludeUnitAndSymbol, getCurrencySymbol } = useMoneyFormat()
  const formatAmount = (value: number, hasSymbol: boolean) =>
    formatCurrencyIncludeUnitAndSymbol({ value, formatQuery: '0,0[.]00', hasSymbol })
  const symbolSize = StyleSheet.flatten(styleSymbol)?.fontSize ?? normalize(18)

  return (
    <FittedText
      type="h4"
      text={formatAmount(count, false)}
      color={color}
      style={style}
      // Uses the font size that fits the final amount. Otherwise, the text would shrink while it counts up.
      sameSizeTexts={[formatAmount(number, true)]}
      renderUnit={(size) => (
        <Text
          type="h3"
          color={color}
          style={[styleSymbol, { fontSize: Math.min(symbolSize, size) }]}
        >
          {getCurrencySymbol()}
        </Text>
      )}
    />
  )
}
