/*
 * Shows categories as a pie on a round background, with a text for screen readers. The data takes
 * two paths: the accessibility label is made from it at once, while the drawing waits for a
 * delayed copy. `PieSlices` does the drawing and handles presses; this component decides when it
 * appears.
 */
import { StyleSheet, View } from 'react-native'
import Svg, { Circle } from 'react-native-svg'
import { Text } from '@/components/Text/Text'
import { COLORS, normalize, SCALEWIDTH } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'
import { category } from '@/core/utils/category'
import { useMoneyFormat } from '@/core/utils/useMoneyFormat'
import type { PieSlice } from '@/data/report/calculatePieChartReport'
import { formatPercentage } from './formatPercentage'
import { PieSlices } from './PieSlices'
import { useDelayedValue } from './useDelayedValue'

interface PieChartProps {
  /** The result of `calculatePieChartReport` for expenses or incomes. */
  data?: readonly PieSlice[]
  innerRadius?: number
  /** The radius of the slices. A pressed slice moves beyond it. */
  radius?: number
  width?: number
  height?: number
  showLabel?: boolean
  onPress: (index: number) => void
}

/**
 * A shared constant, because a default of `[]` would be a new array on each render and look like
 * new data to `useDelayedValue`.
 */
const NO_SLICES: readonly PieSlice[] = []

/**
 * A pie chart of categories. When the data changes, the old slices disappear immediately, and the
 * new ones appear after a short delay.
 */
export function PieChart({
  data = NO_SLICES,
  innerRadius = normalize(35),
  radius = normalize(75),
  width = SCALEWIDTH(80),
  height = normalize(215),
  showLabel = false,
  onPress,
}: PieChartProps) {
  const { t, tText, i18n } = useTranslate()
  const { formatCurrencyIncludeUnitAndSymbol } = useMoneyFormat()
  // Has three states: undefined while waiting, which leaves just the background circle; empty,
  // which shows the message; and filled, which shows slices.
  const visibleSlices = useDelayedValue(data, REVEAL_DELAY)
  // Made from `data` and not from `visibleSlices`, so that screen readers need not wait for the
  // delay.
  const sliceTexts = data.map(({ x, y, amount }) => {
    const formattedAmount = formatCurrencyIncludeUnitAndSymbol({
      value: amount,
      formatQuery: '0,0[.]00',
    })
    return `${tText(category(x).category)} ${formatPercentage(y, i18n.language)}: ${formattedAmount}`
  })

  // The circle has a radius of about 84 at the default height of 215 (before scaling), which
  // leaves room for slices of 75 that move out by 6.
  return (
    <View
      accessible
      accessibilityRole="image"
      accessibilityLabel={sliceTexts.join(', ') || t('report.noData')}
      style={[styles.chart, { width, height }]}
    >
      <Svg width={width} height={height} style={styles.under}>
        <Circle
          cx={width / 2}
          cy={height / 2}
          r={height / 2.55}
          fill={COLORS.NEUTRAL0}
          stroke={COLORS.NEUTRAL20}
          strokeWidth={4}
        />
      </Svg>
      {visibleSlices?.length === 0 && (
        <Text type="body3" color={COLORS.NEUTRAL50}>
          {t('report.noData')}
        </Text>
      )}
      {visibleSlices && (
        <PieSlices
          slices={visibleSlices}
          innerRadius={innerRadius}
          radius={radius}
          width={width}
          height={height}
          showLabel={showLabel}
          onPress={onPress}
        />
      )}
    </View>
  )
}

/** In milliseconds. */
const REVEAL_DELAY = 1500

/**
 * Out of the layout flow, the circle does not push the centred message aside.
 */
const styles = StyleSheet.create({
  chart: { alignItems: 'center', justifyContent: 'center' },
  under: { position: 'absolute' },
})
