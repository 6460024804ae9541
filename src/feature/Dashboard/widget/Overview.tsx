/*
 * Draws a card with two totals side by side, and a budget above them unless the profile is a
 * group. The group flag picks labels, colours, background, rounding and the kind reported on a
 * press, so all of these must change together: left is debt or expense, right is receivable or
 * income. Amounts are rounded once, before they reach the totals. A failure replaces the budget
 * and both totals at once.
 */
import { StyleSheet, View } from 'react-native'
import Svg, { Line } from 'react-native-svg'
import { Background } from '@/components/Background/Background'
import { SameSizeAmounts } from '@/components/FittedText/SameSizeAmounts'
import { COLORS, RESOURCES, SPACING } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'
import type { StoryKind } from '@/feature/Dashboard/useMoneyStoryCards'
import { SectionLoadFailure } from './SectionLoadFailure'
import { Total } from './Total'
import { TotalBudget } from './TotalBudget'

interface OverviewProps {
  /** Undefined while loading. */
  totalBudget: number | undefined
  /**
   * Null and undefined both count as 0 in the amount. Whether a total appears as loading depends
   * on `isReady`, not on this value.
   */
  leftTotal: number | null | undefined
  rightTotal: number | null | undefined
  isGroup: boolean
  /** Whether the two totals are available. */
  isReady: boolean
  /**
   * Checked before `isReady`: when set, neither the totals nor their loading state is drawn.
   */
  hasFailed: boolean
  /**
   * Has no effect for a group, which gets no budget.
   */
  onPressTotalBudgetInfo: () => void
  onShowReportDetail: (kind: StoryKind) => void
}

/** Card with the budget, expenses and income, or with the debts and receivables of a group. */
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
  // A group's totals are exact, because members pay back the debt that they see here.
  const roundTotal = (total: number) => (isGroup ? total : Math.ceil(total))
  // Outside a group, 93.54 becomes 94, 93 stays 93, and a small amount such as 0.2 shows as 1
  // instead of 0. The right total follows the same rule, so income is rounded up as well.
  const leftAmount = roundTotal(leftTotal ?? 0)
  const rightAmount = roundTotal(rightTotal ?? 0)

  // Only an element so far; it mounts if the branch below includes it. `SameSizeAmounts` must get
  // the same rounded numbers as the two totals, or it would work with other digits than those on
  // the screen.
  const totals = (
    <SameSizeAmounts amounts={[leftAmount, rightAmount]}>
      <View style={styles.totals}>
        <Total
          total={leftAmount}
          label={t(isGroup ? 'transactionHistory.totalDebt' : 'transactionHistory.totalExpense')}
          color={isGroup ? COLORS.INFO50 : COLORS.DANGER50}
          source={ICON.EXPENSE}
          isLoading={!isReady}
          onPress={() => onShowReportDetail(isGroup ? 'DEBT' : 'EXPENSE')}
        />
        <View style={styles.divider}>
          {/* Without an explicit height, browsers make an SVG 150 pixels high. */}
          <Svg aria-hidden height="100%" style={StyleSheet.absoluteFill}>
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
          total={rightAmount}
          label={t(
            isGroup ? 'transactionHistory.totalReceivable' : 'transactionHistory.totalIncome',
          )}
          color={isGroup ? COLORS.WARNING50 : COLORS.SUCCESS50}
          source={ICON.INCOME}
          isLoading={!isReady}
          onPress={() => onShowReportDetail(isGroup ? 'RECEIVABLE' : 'INCOME')}
        />
      </View>
    </SameSizeAmounts>
  )

  return (
    <Background
      source={isGroup ? BACKGROUND.OVERVIEW_BACKGROUND_GROUP : BACKGROUND.OVERVIEW_BACKGROUND}
      style={styles.card}
    >
      {hasFailed ? (
        <SectionLoadFailure />
      ) : (
        <>
          {!isGroup && <TotalBudget total={totalBudget} onPress={onPressTotalBudgetInfo} />}
          {totals}
        </>
      )}
    </Background>
  )
}

/**
 * `divider` fits its line: a stroke of width 1 centred at x = 0.5 covers exactly 0 to 1. The row
 * stretches the divider to the height of the totals, which gives the line's `100%` its length.
 */
const styles = StyleSheet.create({
  card: {
    gap: SPACING.SPACING_H_16,
    paddingVertical: SPACING.SPACING_H_16,
    paddingHorizontal: SPACING.SPACING_16,
    borderRadius: SPACING.SPACING_16,
    backgroundColor: COLORS.NEUTRAL0,
    // The shadow is only below the card, because the tablet layout clips it at the sides.
    boxShadow: '0 12px 16px -12px rgba(31, 41, 51, 0.2)',
  },
  totals: { flexDirection: 'row', gap: SPACING.SPACING_4 },
  divider: { width: 1 },
})
