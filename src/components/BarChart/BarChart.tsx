import Svg, { Line, Path, Text } from 'react-native-svg'
import { Touchable } from '@/components/Touchable/Touchable'
import { COLORS } from '@/core/constants/colors'
import { SCALEWIDTH } from '@/core/constants/deviceScale'
import { FONTS } from '@/core/constants/fonts'
import { formatNumber, getNumberLocale } from '@/core/money/numberFormat'
import { useTranslate } from '@/core/translation/useTranslate'
import { useMoneyFormat } from '@/core/utils/useMoneyFormat'
import {
  AXIS_LEVELS,
  calculateBarPositions,
  createBarPath,
  getLabelInterval,
  getYCoordinate,
} from './barLayout'
import { formatPeriodTicks, type PeriodTick } from './formatPeriodTicks'

interface ChartBar {
  label: string
  /** The height of the bar, from 0 to 5. The amount of money is in `logarithm`. */
  amount: number
  /** Despite its name, this is the amount of money. Screen readers read it out. */
  logarithm?: number
  /** Whether the chart spans two calendar years. If so, the labels include the year. */
  isTwoYear?: boolean
}

export interface BarChartProps {
  type: 'EXPENSE' | 'INCOME'
  width?: number
  height?: number
  /** The labels of the value axis, from bottom to top. */
  columnLabel?: readonly string[]
  rowLabel?: readonly PeriodTick[]
  graphicData?: readonly ChartBar[]
  onPress?: () => void
}

/** The heights of the grey bars that are shown when there is no data. */
const NO_DATA = [4, 5, 3]

const BAR_COLORS = { EXPENSE: COLORS.WARNING50, INCOME: COLORS.SUCCESS50 }

/** A chart of the expenses or income in a period, with one bar for each day, week or month. */
export function BarChart({
  type,
  width = SCALEWIDTH(52),
  height = SCALEWIDTH(52),
  columnLabel = [],
  rowLabel = [],
  graphicData = [],
  onPress,
}: BarChartProps) {
  const { t, i18n } = useTranslate()
  const { formatCurrencyIncludeUnitAndSymbol } = useMoneyFormat()
  const hasData = graphicData.length > 0
  const plot = {
    left: MARGIN,
    top: MARGIN / 2,
    width: width - MARGIN * 1.5,
    height: height - MARGIN * 1.25,
  }
  const bars = hasData
    ? calculateBarPositions(
        graphicData.map(({ amount }) => amount),
        plot,
        SCALEWIDTH(3),
      )
    : calculateBarPositions(NO_DATA, plot, SCALEWIDTH(8))
  const ticks = hasData
    ? formatPeriodTicks(rowLabel, !!graphicData[0]?.isTwoYear, i18n.language)
    : []
  const labelInterval = getLabelInterval(ticks, plot.width, FONT_SIZE / 2)
  const spokenAmounts = graphicData.flatMap(({ logarithm }, index) =>
    logarithm ? `${ticks[index]}: ${formatCurrencyIncludeUnitAndSymbol({ value: logarithm })}` : [],
  )

  return (
    <Touchable
      accessibilityLabel={[
        t(type === 'INCOME' ? 'report.income' : 'report.expense'),
        ...spokenAmounts,
      ].join(', ')}
      activeOpacity={1}
      debounceTime={0}
      disabled={!onPress}
      onPress={onPress}
    >
      <Svg width={width} height={height}>
        {Array.from({ length: AXIS_LEVELS + 1 }, (_, level) => (
          <Line
            key={getYCoordinate(level, plot)}
            x1={plot.left}
            x2={plot.left + plot.width}
            y1={getYCoordinate(level, plot)}
            y2={getYCoordinate(level, plot)}
            stroke={level === 0 ? COLORS.NEUTRAL20 : COLORS.NEUTRAL10}
          />
        ))}
        {bars.map((bar) => (
          <Path
            key={bar.x}
            d={createBarPath(bar)}
            fill={hasData ? BAR_COLORS[type] : COLORS.NEUTRAL20}
          />
        ))}
        {hasData &&
          ['0', ...columnLabel].map((text, level) => (
            <Text
              key={getYCoordinate(level, plot)}
              {...tickText}
              x={plot.left - TICK_GAP}
              y={getYCoordinate(level, plot) + FONT_SIZE / 3}
              textAnchor="end"
            >
              {formatNumber(Number(text), '0,0[.]0', getNumberLocale(i18n.language))}
            </Text>
          ))}
        {bars.map(
          (bar, index) =>
            index % labelInterval === 0 && (
              <Text
                key={bar.x}
                {...tickText}
                x={bar.x + bar.width / 2}
                y={plot.top + plot.height + TICK_GAP + FONT_SIZE}
                textAnchor="middle"
              >
                {ticks[index]}
              </Text>
            ),
        )}
      </Svg>
    </Touchable>
  )
}

const MARGIN = SCALEWIDTH(9)
const TICK_GAP = SCALEWIDTH(1)
const FONT_SIZE = FONTS.SIZE.small

const tickText = { fill: COLORS.NEUTRAL40, fontFamily: FONTS.FAMILY.REGULAR, fontSize: FONT_SIZE }
