import { type DimensionValue, type StyleProp, View, type ViewStyle } from 'react-native'
import { COLORS } from '@/core/constants/colors'
import { SPACING } from '@/core/constants/deviceScale'

interface SkeletonBlockProps {
  width?: DimensionValue
  height?: DimensionValue
  radius?: number
  style?: StyleProp<ViewStyle>
}

/** A grey rectangle that replaces a card, a line of text or a button while it is loading. */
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

/** A grey bar that replaces a line of text while it is loading. */
export const SkeletonTextLine = ({ width, height }: { width: DimensionValue; height: number }) => (
  <SkeletonBlock width={width} height={height} radius={height / 3} />
)

interface SkeletonBlocksProps extends SkeletonBlockProps {
  count: number
}

/** Renders the same shape several times. The parent's `gap` determines the space between them. */
export const SkeletonBlocks = ({ count, ...block }: SkeletonBlocksProps) =>
  Array.from({ length: count }, (_, index) => index).map((index) => (
    <SkeletonBlock key={index} {...block} />
  ))
