import { StyleSheet, View } from 'react-native'
import Svg, { Line } from 'react-native-svg'
import { SideScroll } from '@/components/SideScroll/SideScroll'
import { Text } from '@/components/Text/Text'
import {
  COLORS,
  DeviceScale,
  normalize,
  type PeriodKey,
  SCALEWIDTH,
  SPACING,
} from '@/core/constants'
import { formatNumber, numberLocale } from '@/core/money/numberFormat'
import { useTranslate } from '@/core/translation/useTranslate'
import { useMoneyFormat } from '@/core/utils/useMoneyFormat'
import type { ReportBar } from '@/data/report/calculateTransactionReport'
import { getUnitAmount } from '@/data/report/getUnitAmount'
import { axisTop, SECTIONS } from './amountAxis'
import { BarPairs } from './BarPairs'
import { Legend } from './Legend'
import { layoutPairs } from './layoutPairs'

interface BarPairChartProps {
  /** From `calculateTransactionReport`: an expense and an income for each day, week or month. */
  data?: readonly ReportBar[]
  maxValue?: number
  periodKey: PeriodKey
}

/** Expenses beside incomes over a period. A pressed bar tells its amount. */
export function BarPairChart({ data = [], maxValue = 100, periodKey }: BarPairChartProps) {
  const { t, i18n } = useTranslate()
  const { getCurrencySymbol } = useMoneyFormat()
  const { bar, slot } = layoutPairs(data.length / 2, periodKey, WIDTH, normalize(1))
  const top = axisTop(maxValue)
  const { unit, thousand } = getUnitAmount(maxValue)
  const units = [...(unit ? [t(unit)] : []), getCurrencySymbol()]
  const hasAmounts = data.some(({ value }) => value > 0)
  const sections = Array.from({ length: SECTIONS + 1 }, (_, section) => ({
    y: HEADROOM + HEIGHT * (1 - section / SECTIONS),
    amount: (top * section) / SECTIONS,
  }))

  return (
    <View style={styles.chart}>
      <Text type="caption" color={COLORS.NEUTRAL60} style={styles.unit}>
        {hasAmounts && `${t('report.unit')}: ${units.join(' ')}`}
      </Text>
      <View style={styles.plot}>
        <Svg aria-hidden width={AXIS + WIDTH} height={HEADROOM + HEIGHT + 1} style={styles.rules}>
          {sections.map(({ y }, section) => (
            <Line
              key={y}
              x1={AXIS}
              x2={AXIS + WIDTH}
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
                {formatNumber(amount / thousand, '0,0[.]0', numberLocale(i18n.language))}
              </Text>
            ),
        )}
        <SideScroll
          marksMore
          startsAtEnd
          alwaysBounceHorizontal={false}
          edges={styles.edges}
          style={styles.scroller}
        >
          <BarPairs
            bars={data}
            bar={bar}
            slot={slot}
            top={top}
            height={HEIGHT}
            headroom={HEADROOM}
          />
        </SideScroll>
        {!hasAmounts && (
          <Text type="body3" color={COLORS.NEUTRAL50} centered style={styles.nothing}>
            {t('report.noData')}
          </Text>
        )}
      </View>
      <Legend />
    </View>
  )
}

const WIDTH = DeviceScale.isTablet() ? normalize(390) : SCALEWIDTH(100) - SPACING.SPACING_32 * 2
const HEIGHT = WIDTH * 0.75
/** For the labels of the sections. */
const AXIS = SPACING.SPACING_32
/** For the bubble above the highest bar. */
const HEADROOM = normalize(32)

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
  unit: { width: WIDTH + AXIS, paddingLeft: AXIS },
  plot: { width: AXIS + WIDTH },
  rules: { position: 'absolute', left: 0, top: 0 },
  tick: {
    position: 'absolute',
    left: 0,
    width: AXIS - SPACING.SPACING_6,
    textAlign: 'right',
    transform: [{ translateY: '-50%' }],
  },
  scroller: { width: WIDTH, marginLeft: AXIS },
  edges: { top: HEADROOM, height: HEIGHT },
  nothing: {
    position: 'absolute',
    left: AXIS,
    right: 0,
    top: HEADROOM + HEIGHT / 2,
    transform: [{ translateY: '-50%' }],
  },
})
