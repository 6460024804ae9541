/*
 * Lays out the whole bar chart: the unit, the horizontal lines with their amounts, the scrollable
 * bars and the legend. The highest value decides the upper end of the axis and the unit of the
 * amounts, and the period and the number of pairs decide the widths of the bars. Lines and bars
 * are drawn by separate components, which fit together because both get the same axis limit,
 * height and headroom. Without any amount above zero, a message takes the place of the figures.
 */
import { StyleSheet, View } from 'react-native'
import Svg, { Line } from 'react-native-svg'
import { HorizontalScroll } from '@/components/HorizontalScroll/HorizontalScroll'
import { Text } from '@/components/Text/Text'
import {
  COLORS,
  DeviceScale,
  normalize,
  type PeriodKey,
  SCALEWIDTH,
  SPACING,
} from '@/core/constants'
import { formatNumber, getNumberLocale } from '@/core/money/numberFormat'
import { useTranslate } from '@/core/translation/useTranslate'
import { useMoneyFormat } from '@/core/utils/useMoneyFormat'
import type { ReportBar } from '@/data/report/calculateTransactionReport'
import { getUnitAmount } from '@/data/report/getUnitAmount'
import { AXIS_SECTION_COUNT, getAxisMax } from './amountAxis'
import { BarChartLegend } from './BarChartLegend'
import { ExpenseIncomeBars } from './ExpenseIncomeBars'
import { getBarWidths } from './getBarWidths'

interface BarPairChartProps {
  /**
   * The result of `calculateTransactionReport`: an expense and an income for each day, week or
   * month.
   */
  data?: readonly ReportBar[]
  /**
   * The highest amount in `data`. It sets the scale, so it has to fit the data that is passed with
   * it.
   */
  maxValue?: number
  periodKey: PeriodKey
}

/** A bar chart of the expenses and incomes in a period. Pressing a bar shows its amount. */
export function BarPairChart({ data = [], maxValue = 100, periodKey }: BarPairChartProps) {
  const { t, i18n } = useTranslate()
  const { getCurrencySymbol } = useMoneyFormat()
  // Two entries make a pair, so half the length is the number of pairs: 14 entries give 7.
  const { barWidth, pairWidth } = getBarWidths(
    data.length / 2,
    periodKey,
    CHART_WIDTH,
    normalize(1),
  )
  // The axis ends at this limit and not at `maxValue`. The lines below and the bars both use it,
  // which keeps them on one scale.
  const axisMax = getAxisMax(maxValue)
  const { unit, thousand } = getUnitAmount(maxValue)
  // A falsy `unit` is left out, so that small amounts show the currency symbol alone.
  const units = [...(unit ? [t(unit)] : []), getCurrencySymbol()]
  const hasAmounts = data.some(({ value }) => value > 0)
  // One more line than sections, counted from the bottom, while y grows downwards. With 4 sections
  // and an `axisMax` of 200, section 1 lies at three quarters of the height and stands for 50.
  const sections = Array.from({ length: AXIS_SECTION_COUNT + 1 }, (_, section) => ({
    y: HEADROOM + CHART_HEIGHT * (1 - section / AXIS_SECTION_COUNT),
    amount: (axisMax * section) / AXIS_SECTION_COUNT,
  }))

  // Lines and amounts are outside the scroller, so they stay in place while the bars move. The SVG
  // is one unit higher than the plot because the zero line runs along its lower edge and would
  // lose half its stroke. The ticks are divided by `thousand`, which the unit above the chart
  // makes up for.
  return (
    <View style={styles.chart}>
      <Text type="caption" color={COLORS.NEUTRAL60} style={styles.unit}>
        {hasAmounts && `${t('report.unit')}: ${units.join(' ')}`}
      </Text>
      <View style={styles.plot}>
        <Svg
          aria-hidden
          width={AXIS_WIDTH + CHART_WIDTH}
          height={HEADROOM + CHART_HEIGHT + 1}
          style={styles.rules}
        >
          {sections.map(({ y }, section) => (
            <Line
              key={y}
              x1={AXIS_WIDTH}
              x2={AXIS_WIDTH + CHART_WIDTH}
              y1={y}
              y2={y}
              stroke={section === 0 ? COLORS.NEUTRAL20 : COLORS.NEUTRAL30}
              strokeDasharray={section === 0 ? undefined : [normalize(13), normalize(21)]}
            />
          ))}
        </Svg>
        {sections.map(
          ({ y, amount }, section) =>
            (hasAmounts || section === 0) && (
              <Text
                key={y}
                aria-hidden
                type="small"
                color={COLORS.NEUTRAL60}
                style={[styles.tick, { top: y }]}
              >
                {formatNumber(amount / thousand, '0,0[.]0', getNumberLocale(i18n.language))}
              </Text>
            ),
        )}
        <HorizontalScroll
          hasButtonsOnTouchScreens
          startsAtEnd
          alwaysBounceHorizontal={false}
          buttonsStyle={styles.edges}
          style={styles.scroller}
        >
          <ExpenseIncomeBars
            bars={data}
            barWidth={barWidth}
            pairWidth={pairWidth}
            axisMax={axisMax}
            height={CHART_HEIGHT}
            headroom={HEADROOM}
          />
        </HorizontalScroll>
        {!hasAmounts && (
          <Text type="body3" color={COLORS.NEUTRAL50} centered style={styles.nothing}>
            {t('report.noData')}
          </Text>
        )}
      </View>
      <BarChartLegend />
    </View>
  )
}

/**
 * Worked out once when the module loads, so a later change of the window size has no effect. On
 * phones, the axis takes up one of the two subtracted spacings, so chart and axis together are
 * `SCALEWIDTH(100)` less one `SPACING_32`.
 */
const CHART_WIDTH = DeviceScale.isTablet()
  ? normalize(390)
  : SCALEWIDTH(100) - SPACING.SPACING_32 * 2
const CHART_HEIGHT = CHART_WIDTH * 0.75
/** The space for the labels of the axis. */
const AXIS_WIDTH = SPACING.SPACING_32
/** The space above the highest bar, where a bubble shows the amount of the selected bar. */
const HEADROOM = normalize(32)

/**
 * Moving a tick up by half its own height centres it on its line. `edges` limits the scroll
 * buttons to the plot, without the headroom and the labels under the bars.
 */
const styles = StyleSheet.create({
  chart: {
    alignSelf: 'stretch',
    alignItems: 'center',
    gap: SPACING.SPACING_4,
    ...(!DeviceScale.isTablet() && {
      paddingBottom: SPACING.SPACING_16,
      borderBottomWidth: SPACING.SPACING_8,
      borderColor: COLORS.NEUTRAL10,
    }),
  },
  unit: { width: CHART_WIDTH + AXIS_WIDTH, paddingLeft: AXIS_WIDTH },
  plot: { width: AXIS_WIDTH + CHART_WIDTH },
  rules: { position: 'absolute', left: 0, top: 0 },
  tick: {
    position: 'absolute',
    left: 0,
    width: AXIS_WIDTH - SPACING.SPACING_6,
    textAlign: 'right',
    transform: [{ translateY: '-50%' }],
  },
  scroller: { width: CHART_WIDTH, marginLeft: AXIS_WIDTH },
  edges: { top: HEADROOM, height: CHART_HEIGHT },
  nothing: {
    position: 'absolute',
    left: AXIS_WIDTH,
    right: 0,
    top: HEADROOM + CHART_HEIGHT / 2,
    transform: [{ translateY: '-50%' }],
  },
})
