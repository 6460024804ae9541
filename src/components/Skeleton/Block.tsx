import { type DimensionValue, type StyleProp, View, type ViewStyle } from 'react-native'
import { COLORS } from '@/core/constants/colors'
import { SPACING } from '@/core/constants/deviceScale'

interface BlockProps {
  width?: DimensionValue
  height?: DimensionValue
  radius?: number
  style?: StyleProp<ViewStyle>
}

/** The grey shape of a card, a line of text or a button. */
export function Block({ width, height, radius = SPACING.SPACING_12, style }: BlockProps) {
  return (
    <View
      style={[{ width, height, borderRadius: radius, backgroundColor: COLORS.NEUTRAL20 }, style]}
    />
  )
}

export const Disc = ({ size }: { size: number }) => (
  <Block width={size} height={size} radius={size / 2} />
)

/** A line of text. `height` is the height of its letters. */
export const TextLine = ({ width, height }: { width: DimensionValue; height: number }) => (
  <Block width={width} height={height} radius={height / 3} />
)

interface BlocksProps extends BlockProps {
  count: number
}

/** Several equal shapes, separated by the `gap` of their parent. */
export const Blocks = ({ count, ...block }: BlocksProps) =>
  Array.from({ length: count }, (_, index) => index).map((index) => (
    <Block key={index} {...block} />
  ))
