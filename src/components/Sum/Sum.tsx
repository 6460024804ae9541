import { type ReactNode, use, useState } from 'react'
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native'
import { Text, type TextProps } from '@/components/Text/Text'
import { presets } from '@/components/Text/textStyles'
import { SumsRow } from './SumsInRow'
import { betweenGroups, sumSize } from './sumSize'

interface SumProps extends Omit<TextProps, 'children' | 'numberOfLines' | 'style'> {
  /** The amount as it is written. */
  text: string
  /** What it shares its size with, itself among them: amounts in places of the same width. */
  among?: readonly string[]
  /** Behind the amount, in a look of its own; it is given the amount's size. */
  unit?: (size: number) => ReactNode
  style?: StyleProp<TextStyle>
}

/**
 * An amount that has a line to itself. A digit that is cut off makes it another amount: where there is
 * less room it is written smaller, and at last in several lines.
 */
export function Sum({
  text: amount,
  among = [amount],
  unit,
  type = 'small',
  style,
  ...look
}: SumProps) {
  const [room, setRoom] = useState(Number.POSITIVE_INFINITY)
  const besides = use(SumsRow)
  const usual = StyleSheet.flatten(style)?.fontSize ?? presets[type].fontSize
  const { fontSize, isTooLong } = sumSize(besides ?? among, room, usual)

  return (
    <View onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.width)} style={styles.room}>
      <Text {...look} type={type} style={[style, { fontSize }]}>
        {isTooLong ? betweenGroups(amount) : amount}
        {unit?.(fontSize)}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({ room: { alignSelf: 'stretch' } })
