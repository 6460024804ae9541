import { type DimensionValue, type StyleProp, View, type ViewStyle } from 'react-native'
import { COLORS } from '@/core/constants/colors'
import { SPACING } from '@/core/constants/deviceScale'

interface SkeletonBlockProps {
  width?: DimensionValue
  height?: DimensionValue
  radius?: number
  style?: StyleProp<ViewStyle>
}

/** The grey shape of a card, a line of text or a button. */
export function SkeletonBlock({
  width,
  height,
  radius = SPACING.SPACING_12,
  style,
}: SkeletonBlockProps) {
  return (
    <View
      style={[{ width, height, borderRadius: radius, backgroundColor: COLORS.NEUTRAL20 }, style]}
    />
  )
}

export const SkeletonDisc = ({ size }: { size: number }) => (
  <SkeletonBlock width={size} height={size} radius={size / 2} />
)

/** A line of text. `height` is the height of its letters. */
export const SkeletonTextLine = ({ width, height }: { width: DimensionValue; height: number }) => (
  <SkeletonBlock width={width} height={height} radius={height / 3} />
)

interface SkeletonBlocksProps extends SkeletonBlockProps {
  count: number
}

/** Several equal shapes, separated by the `gap` of their parent. */
export const SkeletonBlocks = ({ count, ...block }: SkeletonBlocksProps) =>
  Array.from({ length: count }, (_, index) => index).map((index) => (
    <SkeletonBlock key={index} {...block} />
  ))
