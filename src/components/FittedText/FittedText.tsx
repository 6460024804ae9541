import { type ReactNode, use, useState } from 'react'
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native'
import { Text, type TextProps } from '@/components/Text/Text'
import { presets } from '@/components/Text/textStyles'
import { allowBreaksBetweenDigitGroups, fitFontSize } from './fitFontSize'
import { SameSizeTextsContext } from './SameSizeAmounts'

interface FittedTextProps extends Omit<TextProps, 'children' | 'numberOfLines' | 'style'> {
  /** The formatted amount. */
  text: string
  /** This amount and all others that must have the same font size. */
  sameSizeTexts?: readonly string[]
  /** Renders the unit after the amount, such as "đ". Receives the font size of the amount. */
  unit?: (size: number) => ReactNode
  style?: StyleProp<TextStyle>
}

/**
 * An amount of money that is never cut off. If there is too little space, the font becomes smaller. At the
 * smallest font size, the amount wraps.
 */
export function FittedText({
  text: amount,
  sameSizeTexts = [amount],
  unit,
  type = 'small',
  style,
  ...textProps
}: FittedTextProps) {
  const [availableWidth, setAvailableWidth] = useState(Number.POSITIVE_INFINITY)
  const rowAmounts = use(SameSizeTextsContext)
  const defaultSize = StyleSheet.flatten(style)?.fontSize ?? presets[type].fontSize
  const { fontSize, isTooLong } = fitFontSize(
    rowAmounts ?? sameSizeTexts,
    availableWidth,
    defaultSize,
  )

  return (
    <View
      onLayout={({ nativeEvent }) => setAvailableWidth(nativeEvent.layout.width)}
      style={styles.room}
    >
      <Text {...textProps} type={type} style={[style, { fontSize }]}>
        {isTooLong ? allowBreaksBetweenDigitGroups(amount) : amount}
        {unit?.(fontSize)}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({ room: { alignSelf: 'stretch' } })
