import { StyleSheet, View } from 'react-native'
import Svg, { Line } from 'react-native-svg'
import { AnimatedCounter } from '@/components/AnimatedCounter/AnimatedCounter'
import { Background } from '@/components/Background/Background'
import { Icon } from '@/components/Icon/Icon'
import { Text } from '@/components/Text/Text'
import { Touchable } from '@/components/Touchable/Touchable'
import { COLORS, FONTS, normalize, RESOURCES, SPACING } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'
import type { StoryKind } from '@/feature/Dashboard/useMoneyStory'
import { AmountPlaceholder } from './AmountPlaceholder'
import { NotLoaded } from './NotLoaded'
import { Total } from './Total'

interface OverviewProps {
  /** Not there while it is on its way. */
  totalBudget: number | undefined
  leftTotal: number | null | undefined
  rightTotal: number | null | undefined
  isGroup: boolean
  /** The two totals can be shown. */
  isReady: boolean
  hasFailed: boolean
  onPressTotalBudgetInfo: () => void
  onShowReportDetail: (kind: StoryKind) => void
}

/** How much there is, and what came in and went out; in a group, what is still owed. */
export function Overview({
  totalBudget,
  leftTotal,
  rightTotal,
  isGroup,
  isReady,
  hasFailed,
  onPressTotalBudgetInfo,
  onShowReportDetail,
}: OverviewProps) {
  const { t } = useTranslate()
  const { ICON, BACKGROUND } = RESOURCES

  if (hasFailed) {
    return (
      <View style={styles.card}>
        <NotLoaded />
      </View>
    )
  }
  return (
    <Background
      source={isGroup ? BACKGROUND.OVERVIEW_BACKGROUND_GROUP : BACKGROUND.OVERVIEW_BACKGROUND}
      style={styles.card}
    >
      {!isGroup && (
        <View style={styles.budget}>
          <Touchable
            hitSlop={SPACING.SPACING_10}
            onPress={onPressTotalBudgetInfo}
            style={styles.label}
          >
            <Text type="body2" color={COLORS.NEUTRAL60}>
              {t('dashboard.totalBudget')}
            </Text>
            <Icon name="info" size={normalize(16)} color={COLORS.NEUTRAL40} />
          </Touchable>
          {totalBudget === undefined ? (
            <AmountPlaceholder height={styles.amount.lineHeight} />
          ) : (
            <AnimatedCounter
              number={Math.ceil(totalBudget)}
              color={COLORS.PRIMARY80}
              style={styles.amount}
              styleSymbol={styles.symbol}
            />
          )}
        </View>
      )}
      <View style={styles.totals}>
        <Total
          total={leftTotal ?? 0}
          label={t(isGroup ? 'transactionHistory.totalDebt' : 'transactionHistory.totalExpense')}
          color={isGroup ? COLORS.INFO50 : COLORS.DANGER50}
          source={ICON.EXPENSE}
          isLoading={!isReady}
          onPress={() => onShowReportDetail(isGroup ? 'DEBT' : 'EXPENSE')}
        />
        <View style={styles.divider}>
          <Svg style={StyleSheet.absoluteFill}>
            <Line
              x1={0.5}
              x2={0.5}
              y1={0}
              y2="100%"
              stroke={COLORS.NEUTRAL40}
              strokeDasharray={4}
            />
          </Svg>
        </View>
        <Total
          total={rightTotal ?? 0}
          label={t(
            isGroup ? 'transactionHistory.totalReceivable' : 'transactionHistory.totalIncome',
          )}
          color={isGroup ? COLORS.WARNING50 : COLORS.SUCCESS50}
          source={ICON.INCOME}
          isLoading={!isReady}
          onPress={() => onShowReportDetail(isGroup ? 'RECEIVABLE' : 'INCOME')}
        />
      </View>
    </Background>
  )
}

const styles = StyleSheet.create({
  card: {
    gap: SPACING.SPACING_16,
    padding: SPACING.SPACING_16,
    borderRadius: SPACING.SPACING_16,
    backgroundColor: COLORS.NEUTRAL0,
    boxShadow: '0 4px 16px rgba(31, 41, 51, 0.08)',
  },
  budget: { alignItems: 'flex-start' },
  label: { flexDirection: 'row', alignItems: 'center', gap: SPACING.SPACING_6 },
  amount: { fontSize: FONTS.SIZE.h1, lineHeight: normalize(40) },
  symbol: { fontSize: FONTS.SIZE.h3 },
  totals: { flexDirection: 'row', gap: SPACING.SPACING_12 },
  divider: { width: 1 },
})
