import { StyleSheet, View } from 'react-native'
import { BarChart } from '@/components/BarChart/BarChart'
import { FittedText } from '@/components/FittedText/FittedText'
import { Icon } from '@/components/Icon/Icon'
import { Text } from '@/components/Text/Text'
import { Touchable } from '@/components/Touchable/Touchable'
import { COLORS, normalize, SCALEWIDTH, SPACING } from '@/core/constants'
import type { IconName } from '@/core/constants/iconNames'
import { useTranslate } from '@/core/translation/useTranslate'
import { useMoneyFormat } from '@/core/utils/useMoneyFormat'
import type { BarSeries } from '@/data/report/getTransactionsReport'
import { CardButton } from '@/feature/Chat/card/CardButton'
import type { ReportTransactionType } from './useReportCard'

interface BarChartOverviewProps extends Partial<BarSeries> {
  type: ReportTransactionType
  label: string
  icon: IconName
  totalAmount?: number
  isOldMessage: boolean
  /** Hides the chart if true, despite its name. */
  isVisibleBarChart: boolean
  onShowReportDetail: (type: ReportTransactionType) => void
  goToTransactionHistory: (type: ReportTransactionType) => void
}

const RANGE_LABELS = {
  date: 'typeRange.date',
  week: 'typeRange.week',
  month: 'typeRange.month',
} as const

/** Shows the expenses or the income of a report: a chart, the total, and a button for the transactions. */
export function BarChartOverview({
  type,
  label,
  icon,
  totalAmount = 0,
  unit,
  data = [],
  columnLabel,
  rowLabel,
  typeRange,
  isOldMessage,
  isVisibleBarChart,
  onShowReportDetail,
  goToTransactionHistory,
}: BarChartOverviewProps) {
  const { t } = useTranslate()
  const { formatCurrencyIncludeUnitAndSymbol, getCurrencySymbol } = useMoneyFormat()
  const { color, paleColor, emptyText } = APPEARANCE[type]
  const hasChart = !isVisibleBarChart
  const hasData = data.length > 0
  const axisUnits = [
    unit && t(unit),
    getCurrencySymbol(),
    '/',
    typeRange && t(RANGE_LABELS[typeRange]),
  ]

  return (
    <View style={styles.column}>
      {hasChart && (
        <View>
          <Text type="small" gray centered numberOfLines={1} style={styles.unit}>
            {hasData && `${t('report.unit')}: ${axisUnits.filter(Boolean).join(' ')}`}
          </Text>
          <BarChart
            type={type}
            width={CHART_SIZE.width}
            height={CHART_SIZE.height}
            graphicData={data}
            columnLabel={columnLabel}
            rowLabel={rowLabel}
            onPress={() => onShowReportDetail(type)}
          />
          {!hasData && (
            <Text type="small" gray centered style={styles.emptyText}>
              {t(emptyText)}
            </Text>
          )}
        </View>
      )}
      <Touchable onPress={() => onShowReportDetail(type)} style={styles.totals}>
        <View style={[styles.badge, { backgroundColor: paleColor }]}>
          <Icon name={icon} size={normalize(14)} color={color} />
        </View>
        <View style={styles.texts}>
          <Text type="label" color={COLORS.NEUTRAL60}>
            {label}
          </Text>
          <FittedText
            type="h5"
            color={color}
            text={formatCurrencyIncludeUnitAndSymbol({ value: totalAmount })}
          />
        </View>
      </Touchable>
      <CardButton
        textType="subhead"
        label={t('chat.listTransactions')}
        disabled={isOldMessage}
        onPress={() => goToTransactionHistory(type)}
        style={styles.button}
      />
    </View>
  )
}

const CHART_SIZE = { width: SCALEWIDTH(40), height: SCALEWIDTH(44) }

const APPEARANCE = {
  EXPENSE: { color: COLORS.WARNING50, paleColor: COLORS.WARNING10, emptyText: 'report.noExpense' },
  INCOME: { color: COLORS.SUCCESS50, paleColor: COLORS.SUCCESS10, emptyText: 'report.noIncome' },
} as const

const styles = StyleSheet.create({
  column: { flex: 1, alignItems: 'center', paddingTop: SPACING.SPACING_8 },
  unit: { minHeight: SPACING.SPACING_16 },
  emptyText: { position: 'absolute', right: 0, bottom: SPACING.SPACING_12, left: 0 },
  totals: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignSelf: 'stretch',
    gap: SPACING.SPACING_8,
    paddingHorizontal: SPACING.SPACING_12,
  },
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    width: normalize(24),
    height: normalize(24),
    borderRadius: SPACING.SPACING_6,
  },
  // If there is less space, the texts move below the icon. Otherwise, the currency would wrap to a
  // second line.
  texts: { flexGrow: 1, flexShrink: 1, flexBasis: normalize(56) },
  button: {
    alignSelf: 'stretch',
    marginHorizontal: SPACING.SPACING_12,
    paddingHorizontal: SPACING.SPACING_8,
  },
})
