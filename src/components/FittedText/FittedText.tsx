import { type ReactNode, use, useState } from 'react'
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native'
import { Text, type TextProps } from '@/components/Text/Text'
import { presets } from '@/components/Text/textStyles'
import { allowBreaksBetweenDigitGroups, fitFontSize } from './fitFontSize'
import { SameSizeTextsContext } from './SameSizeAmounts'

interface FittedTextProps extends Omit<TextProps, 'children' | 'numberOfLines' | 'style'> {
  /** The formatted amount. */
  text: string
  /** All amounts that must have the same font size, including this one. Their places have the same width. */
  sameSizeTexts?: readonly string[]
  /** Renders the unit after the amount. Called with the amount's font size. */
  unit?: (size: number) => ReactNode
  style?: StyleProp<TextStyle>
}

/**
 * An amount on a line of its own. If there is too little space, the amount shrinks and finally wraps,
 * because cutting off a digit would show a different amount.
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
