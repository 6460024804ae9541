import { StyleSheet, View } from 'react-native'
import Svg, { G, Path, Polyline } from 'react-native-svg'
import { COLORS, normalize } from '@/core/constants'
import { useProgress } from '@/core/platform/useProgress'
import { category } from '@/core/utils/category'
import type { PieSlice } from '@/data/report/calculatePieChartReport'
import { LABEL, PieLabels } from './PieLabels'
import { layoutSlices, radians, sliceAt, slicePath } from './pieGeometry'
import { placeLabels } from './placeLabels'
import { usePoppedSlice } from './usePoppedSlice'

interface PieSlicesProps {
  slices: readonly PieSlice[]
  innerRadius: number
  radius: number
  width: number
  height: number
  showLabel: boolean
  onPress: (index: number) => void
}

/** Opens like a fan, and then shows its labels. */
export function PieSlices({ slices, showLabel, onPress, ...size }: PieSlicesProps) {
  const { innerRadius, radius, width, height } = size
  const sweep = circleInOut(useProgress(slices, SWEEP))
  const { popOut, poppedOut } = usePoppedSlice()

  const placed = layoutSlices(
    slices.map(({ y }) => y),
    GAP,
  )
  const labels = showLabel ? placeLabels(placed, { ...size, label: LABEL }) : []
  const shownLabels = sweep < 1 ? [] : labels

  const press = (index: number) => {
    popOut(index)
    onPress(index)
  }

  return (
    <View
      onStartShouldSetResponder={() => true}
      onResponderGrant={({ nativeEvent: { locationX, locationY } }) => {
        const point = { x: locationX - width / 2, y: locationY - height / 2 }
        const index = sliceAt(point, placed, innerRadius, radius + POPPED_OUT)
        if (index >= 0) press(index)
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
          {placed.map(({ start, end }, index) => (
            <Path
              key={slices[index]?.x}
              d={slicePath(
                { start: start * sweep, end: end * sweep },
                innerRadius,
                radius + POPPED_OUT * poppedOut(index),
                CORNER,
              )}
              fill={category(slices[index]?.x).color}
              fillRule="evenodd"
            />
          ))}
        </G>
      </Svg>
      <PieLabels labels={shownLabels} slices={slices} onPress={press} />
    </View>
  )
}

/** Slowly away and slowly in, along a circle. */
function circleInOut(progress: number) {
  const part = progress * 2
  return part <= 1 ? (1 - Math.sqrt(1 - part ** 2)) / 2 : (Math.sqrt(1 - (part - 2) ** 2) + 1) / 2
}

/** Milliseconds. */
const SWEEP = 1000
const GAP = radians(3)
const CORNER = normalize(3)
const POPPED_OUT = normalize(6)

const styles = StyleSheet.create({ over: { position: 'absolute' } })
