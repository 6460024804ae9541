import { type ReactNode, use, useState } from 'react'
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native'
import { Text, type TextProps } from '@/components/Text/Text'
import { presets } from '@/components/Text/textStyles'
import { allowBreaksBetweenDigitGroups, fitFontSize } from './fitFontSize'
import { SameSizeTextsContext } from './SameSizeAmounts'

interface FittedTextProps extends Omit<TextProps, 'children' | 'numberOfLines' | 'style'> {
  /** The formatted amount. */
  text: string
  /** This text and all others that must have the same font size. */
  sameSizeTexts?: readonly string[]
  /** Renders the unit after the amount, such as "đ". Receives the font size of the amount. */
  renderUnit?: (size: number) => ReactNode
  style?: StyleProp<TextStyle>
}

/**
 * A text that is never cut off, such as an amount of money. If there is too little space, the font becomes
 * smaller. At the smallest font size, the text wraps.
 */
export function FittedText({
  text: amount,
  sameSizeTexts = [amount],
  renderUnit,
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
        {renderUnit?.(fontSize)}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({ room: { alignSelf: 'stretch' } })
