import type { ColorValue, StyleProp, TextStyle } from 'react-native'
import { Text } from '@/components/Text/Text'
import { COLORS } from '@/core/constants/colors'
import { normalize } from '@/core/constants/deviceScale'
import { FONTS } from '@/core/constants/fonts'
import { useMoneyFormat } from '@/core/utils/useMoneyFormat'
import { useCountUp } from './useCountUp'

interface AnimatedCounterProps {
  number: number
  color?: ColorValue
  /** Stands beside another one, where a billion đồng has to fit as well. */
  isNarrow?: boolean
  style?: StyleProp<TextStyle>
  styleSymbol?: StyleProp<TextStyle>
}

/** An amount in the selected profile's main currency, which counts up to its value. */
export function AnimatedCounter({
  number,
  color = COLORS.PRIMARY80,
  isNarrow = false,
  style,
  styleSymbol,
}: AnimatedCounterProps) {
  const count = useCountUp(number)
  const small = isNarrow && number >= 1e9 && { fontSize: FONTS.SIZE.h6 }
  const { formatCurrencyIncludeUnitAndSymbol, getCurrencySymbol } = useMoneyFormat()

  return (
    <Text type="h4" color={color} style={[small, style]}>
      {formatCurrencyIncludeUnitAndSymbol({
        value: count,
        formatQuery: '0,0[.]00',
        hasSymbol: false,
      })}
      <Text type="h3" color={color} style={[{ fontSize: normalize(18) }, small, styleSymbol]}>
        {getCurrencySymbol()}
      </Text>
    </Text>
  )
}
