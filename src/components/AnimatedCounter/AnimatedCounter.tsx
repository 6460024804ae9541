import type { ColorValue, StyleProp, TextStyle } from 'react-native'
import { Text } from '@/components/Text/Text'
import { COLORS } from '@/core/constants/colors'
import { CURRENCY_SYMBOL } from '@/core/constants/currencySymbols'
import { normalize } from '@/core/constants/deviceScale'
import { formatNumber, numberLocale } from '@/core/money/numberFormat'
import { useAppSelector } from '@/core/store/hooks'
import { getDefaultCurrency } from '@/core/store/selectors/accountProfile'
import { useTranslate } from '@/core/translation/useTranslate'
import { useCountUp } from './useCountUp'

export interface AnimatedCounterProps {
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
  const { i18n } = useTranslate()
  const currency = useAppSelector(getDefaultCurrency)

  return (
    <Text type="h4" color={color} style={style}>
      {formatNumber(count, '0,0[.]00', numberLocale(i18n.language))}{' '}
      <Text type="h3" color={color} style={[{ fontSize: normalize(18) }, styleSymbol]}>
        {CURRENCY_SYMBOL[currency?.code ?? '']}
      </Text>
    </Text>
  )
}
