import { StyleSheet, View } from 'react-native'
import DeviceScale, { normalize, SPACING } from '@/core/constants/deviceScale'
import { Shimmer } from './Shimmer'
import { SkeletonBlock, SkeletonDisc, SkeletonTextLine } from './SkeletonBlock'

/**
 * Bar heights before scaling. The bars are aligned at the bottom, so the different heights form
 * the outline of a chart.
 */
const FEW_BARS = [80, 140, 180, 150, 100]
const MANY_BARS = [80, 140, 180, 150, 80, 140, 80]

interface BarChartSkeletonProps {
  /** Whether the bars fill the whole width. */
  isFull?: boolean
}

export function BarChartSkeleton({ isFull = false }: BarChartSkeletonProps) {
  // Seven bars appear only on a tablet without isFull. Before scaling, they take 7 × 25 + 6 × 5 =
  // 205, and five full bars take 5 × 45 + 4 × 25 = 325.
  const heights = DeviceScale.isTablet() && !isFull ? MANY_BARS : FEW_BARS
  return (
    <Shimmer style={[styles.bars, { gap: normalize(isFull ? 25 : 5) }]}>
      {heights.map((height, index) => (
        <SkeletonBlock
          // biome-ignore lint/suspicious/noArrayIndexKey: the order of the bars never changes
          key={index}
          width={normalize(isFull ? 45 : 25)}
          height={normalize(height)}
          radius={SPACING.SPACING_4}
        />
      ))}
    </Shimmer>
  )
}

/**
 * The widths of the legend lines double as React keys, so they must differ from each other.
 */
export const PieChartSkeleton = () => (
  <Shimmer style={styles.pie}>
    <SkeletonDisc size={normalize(80)} />
    <View style={styles.legend}>
      {['70%', '90%', '60%', '80%'].map((width) => (
        <SkeletonTextLine key={width} width={width} height={normalize(8)} />
      ))}
    </View>
  </Shimmer>
)

interface CircleSkeletonProps {
  /** The width of the pie chart without its labels. */
  width: number
}

/**
 * The disc is 15 percent wider than the given width: 200 gives a disc of 230.
 */
export const CircleSkeleton = ({ width }: CircleSkeletonProps) => (
  <Shimmer>
    <SkeletonDisc size={width * 1.15} />
  </Shimmer>
)

const styles = StyleSheet.create({
  bars: { flexDirection: 'row', alignItems: 'flex-end' },
  pie: { flexDirection: 'row', alignItems: 'center', gap: SPACING.SPACING_32 },
  legend: { width: normalize(170), gap: SPACING.SPACING_8 },
})
