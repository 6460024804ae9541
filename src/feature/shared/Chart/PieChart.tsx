import { useEffect, useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import Svg, { Circle, Path } from 'react-native-svg'
import { COLORS } from '@/core/constants/colors'
import { normalize, SCALEWIDTH } from '@/core/constants/deviceScale'
import { isMotionReduced } from '@/core/platform/reducedMotion'
import { useTranslate } from '@/core/translation/useTranslate'
import { category } from '@/core/utils/category'
import { useMoneyFormat } from '@/core/utils/useMoneyFormat'
import type { PieSlice } from '@/data/report/calculatePieChartReport'
import { PieLabels } from './PieLabels'
import { layoutSlices, radians, sliceAt, slicePath } from './pieGeometry'
import { useProgress } from './useProgress'

export interface PieChartProps {
  /** From `calculatePieChartReport`: the expenses or the incomes. */
  data?: readonly PieSlice[]
  innerRadius?: number
  /** Of the slices; a pressed one stands out a little. */
  radius?: number
  width?: number
  height?: number
  showLabel?: boolean
  /** Called with the index of a pressed slice. */
  onPress: (index: number) => void
}

const NO_SLICES: readonly PieSlice[] = []

/** The shares of the categories, each with its icon and its part in a hundred. */
export function PieChart({
  data = NO_SLICES,
  innerRadius = normalize(35),
  radius = normalize(75),
  width = SCALEWIDTH(80),
  height = normalize(215),
  showLabel = false,
  onPress,
}: PieChartProps) {
  const { tText } = useTranslate()
  const { formatCurrencyIncludeUnitAndSymbol } = useMoneyFormat()
  const [revealed, setRevealed] = useState<readonly PieSlice[]>()
  const [popped, setPopped] = useState<{ index?: number; before?: number }>({})

  useEffect(() => {
    const timer = setTimeout(
      () => {
        setRevealed(data)
        setPopped({})
      },
      isMotionReduced ? 0 : WAIT,
    )
    return () => clearTimeout(timer)
  }, [data])

  const shown = revealed === data ? data : NO_SLICES
  const sweep = circleInOut(useProgress(shown, SWEEP))
  const pop = useProgress(popped, POP)
  const slices = layoutSlices(
    shown.map(({ y }) => y),
    radians(3),
  )

  const press = (index: number) => {
    setPopped({ index: popped.index === index ? undefined : index, before: popped.index })
    onPress(index)
  }
  const radiusOf = (index: number) => {
    const share = (index === popped.index ? pop : 0) + (index === popped.before ? 1 - pop : 0)
    return radius + POPPED_OUT * share
  }
  const text = shown.map(
    ({ x, y, amount }) =>
      `${tText(category(x).category)} ${Math.round(y)}%, ${formatCurrencyIncludeUnitAndSymbol({ value: amount })}`,
  )

  return (
    <View
      accessible
      accessibilityRole="image"
      accessibilityLabel={text.join('; ')}
      style={{ width, height }}
    >
      <Svg
        width={width}
        height={height}
        viewBox={`${-width / 2} ${-height / 2} ${width} ${height}`}
      >
        <Circle
          r={height / 2.55}
          fill={COLORS.NEUTRAL0}
          stroke={COLORS.NEUTRAL20}
          strokeWidth={4}
        />
        {slices.map(({ start, end }, index) => (
          <Path
            key={start}
            d={slicePath(
              { start: start * sweep, end: end * sweep },
              innerRadius,
              radiusOf(index),
              normalize(3),
            )}
            fill={category(shown[index]?.x).color}
            fillRule="evenodd"
          />
        ))}
      </Svg>
      <Pressable
        focusable={false}
        onPressIn={({ nativeEvent: { locationX, locationY } }) => {
          const point = { x: locationX - width / 2, y: locationY - height / 2 }
          const index = sliceAt(point, slices, innerRadius, radius + POPPED_OUT)
          if (index >= 0) press(index)
        }}
        style={StyleSheet.absoluteFill}
      />
      {showLabel && sweep === 1 && (
        <PieLabels
          shown={shown}
          slices={slices}
          innerRadius={innerRadius}
          radius={radius}
          width={width}
          height={height}
          onPress={press}
        />
      )}
    </View>
  )
}

/** Milliseconds in which new figures arrive while the old ones have gone. */
const WAIT = 1500
const SWEEP = 1000
const POP = 300
const POPPED_OUT = normalize(6)

/** Slowly away and slowly in, along a circle. */
function circleInOut(progress: number) {
  const part = progress * 2
  return part <= 1 ? (1 - Math.sqrt(1 - part ** 2)) / 2 : (Math.sqrt(1 - (part - 2) ** 2) + 1) / 2
}
