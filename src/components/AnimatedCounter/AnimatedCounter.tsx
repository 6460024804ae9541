import { use } from 'react'
import { type ColorValue, type StyleProp, StyleSheet, type TextStyle, View } from 'react-native'
import { Text } from '@/components/Text/Text'
import { COLORS } from '@/core/constants/colors'
import { normalize } from '@/core/constants/deviceScale'
import { useMoneyFormat } from '@/core/utils/useMoneyFormat'
import { SumsRow } from './SumsInRow'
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
  const row = use(SumsRow)
  const inRow = row?.fontSize !== undefined && { fontSize: row.fontSize }
  const { formatCurrencyIncludeUnitAndSymbol, getCurrencySymbol } = useMoneyFormat()

  const amount = (
    <Text type="h4" color={color} style={[style, inRow]}>
      {formatCurrencyIncludeUnitAndSymbol({
        value: count,
        formatQuery: '0,0[.]00',
        hasSymbol: false,
      })}
      <Text type="h3" color={color} style={[{ fontSize: normalize(18) }, styleSymbol, inRow]}>
        {getCurrencySymbol()}
      </Text>
    </Text>
  )
  if (!row) return amount
  return (
    <View style={styles.room} onLayout={({ nativeEvent }) => row.onRoom(nativeEvent.layout.width)}>
      {amount}
    </View>
  )
}

const styles = StyleSheet.create({ room: { alignSelf: 'stretch' } })
