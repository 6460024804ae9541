import { type ColorValue, type StyleProp, StyleSheet, type TextStyle } from 'react-native'
import { Sum } from '@/components/Sum/Sum'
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

/** An amount in the selected profile's main currency, which counts up to its value. */
export function AnimatedCounter({
  number,
  color = COLORS.PRIMARY80,
  style,
  styleSymbol,
}: AnimatedCounterProps) {
  const count = useCountUp(number)
  const { formatCurrencyIncludeUnitAndSymbol, getCurrencySymbol } = useMoneyFormat()
  const write = (value: number, hasSymbol: boolean) =>
    formatCurrencyIncludeUnitAndSymbol({ value, formatQuery: '0,0[.]00', hasSymbol })
  const symbolSize = StyleSheet.flatten(styleSymbol)?.fontSize ?? normalize(18)

  return (
    <Sum
      type="h4"
      text={write(count, false)}
      color={color}
      style={style}
      // Its size is that of the last amount, and does not change on the way there.
      among={[write(number, true)]}
      unit={(size) => (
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
