/*
 * Draws the slices, their labels and the lines between them, and finds out which slice was
 * touched. The angles are worked out once for the final pie; the sweep scales them for drawing,
 * and labels wait until it is finished. Touches on slices and labels end in the same handler,
 * which moves the slice out and tells the parent.
 */
import { StyleSheet, View } from 'react-native'
import Svg, { G, Path, Polyline } from 'react-native-svg'
import { COLORS, normalize } from '@/core/constants'
import { useAnimationProgress } from '@/core/platform/useAnimationProgress'
import { category } from '@/core/utils/category'
import type { PieSlice } from '@/data/report/calculatePieChartReport'
import { layoutPieLabels } from './layoutPieLabels'
import { PIE_LABEL_SIZE, PieLabels } from './PieLabels'
import { createSlicePath, findSliceIndexAt, getSliceAngles, toRadians } from './pieGeometry'
import { useSlicePopOutAnimation } from './useSlicePopOutAnimation'

interface PieSlicesProps {
  slices: readonly PieSlice[]
  innerRadius: number
  radius: number
  width: number
  height: number
  showLabel: boolean
  onPress: (index: number) => void
}

/** The slices of a pie chart. An animation opens them like a fan before the labels appear. */
export function PieSlices({ slices, showLabel, onPress, ...size }: PieSlicesProps) {
  const { innerRadius, radius, width, height } = size
  // Opens the pie from 0 to 1, and starts over for new `slices`.
  const sweep = easeInOutCircle(useAnimationProgress(slices, SWEEP_DURATION))
  const { popOut, getPopOutProgress } = useSlicePopOutAnimation()

  const layout = getSliceAngles(
    slices.map(({ y }) => y),
    GAP_ANGLE,
  )
  const labels = showLabel ? layoutPieLabels(layout, { ...size, label: PIE_LABEL_SIZE }) : []
  // Relies on `sweep` reaching exactly 1 at the end; otherwise the labels would stay hidden.
  const shownLabels = sweep < 1 ? [] : labels

  // Shared with the labels, so that both ways of pressing give the same result.
  const handlePress = (index: number) => {
    popOut(index)
    onPress(index)
  }

  return (
    <View
      onStartShouldSetResponder={() => true}
      onResponderGrant={({ nativeEvent: { locationX, locationY } }) => {
        // Slices are measured from the centre. In a view of 300 by 215, a touch at (200, 107.5)
        // becomes (50, 0).
        const point = { x: locationX - width / 2, y: locationY - height / 2 }
        // The outer limit includes the distance of a slice that has moved out, so its edge can
        // still be pressed. A negative index means that no slice was hit.
        const index = findSliceIndexAt(point, layout, innerRadius, radius + POP_OUT_DISTANCE)
        if (index >= 0) handlePress(index)
      }}
      style={styles.over}
    >
      <Svg width={width} height={height}>
        {shownLabels.map(({ line, index }) => (
          <Polyline
            key={index}
            points={line.map(({ x, y }) => `${x},${y}`).join(' ')}
            fill="none"
            stroke={COLORS.NEUTRAL40}
            strokeDasharray={3}
          />
        ))}
        <G x={width / 2} y={height / 2}>
          {layout.map(({ start, end }, index) => (
            <Path
              key={slices[index]?.x}
              d={createSlicePath(
                { start: start * sweep, end: end * sweep },
                innerRadius,
                radius + POP_OUT_DISTANCE * getPopOutProgress(index),
                CORNER_RADIUS,
              )}
              fill={category(slices[index]?.x).color}
              fillRule="evenodd"
            />
          ))}
        </G>
      </Svg>
      <PieLabels labels={shownLabels} slices={slices} onPress={handlePress} />
    </View>
  )
}

/** An easing function for animations that start and end slowly. */
function easeInOutCircle(progress: number) {
  // Two quarter circles joined at the middle: 0.25 gives about 0.07, 0.5 gives 0.5 and 0.75 gives
  // about 0.93. Progress has to stay within 0 and 1, and 1 gives exactly 1.
  const phase = progress * 2
  return phase <= 1
    ? (1 - Math.sqrt(1 - phase ** 2)) / 2
    : (Math.sqrt(1 - (phase - 2) ** 2) + 1) / 2
}

/** In milliseconds. */
const SWEEP_DURATION = 1000
/**
 * In radians, like the angles of the slices.
 */
const GAP_ANGLE = toRadians(3)
const CORNER_RADIUS = normalize(3)
const POP_OUT_DISTANCE = normalize(6)

const styles = StyleSheet.create({ over: { position: 'absolute' } })
