/*
 * Chooses which totals to show and what pressing them opens, and leaves the drawing to Total. A
 * report type narrows the row to one total that cannot be pressed. Otherwise a group sees debt and
 * receivable, which lead to the group report, and others see expense and income, which go to the
 * caller's callback. Missing totals mean loading, and reach Total as an undefined amount.
 */
import { StyleSheet, View } from 'react-native'
import { SameSizeAmounts } from '@/components/FittedText/SameSizeAmounts'
import { SPACING } from '@/core/constants'
import type { GroupReportType } from '@/core/types/report'
import { LIST_MARGIN } from '@/feature/TransactionHistory/listMargin'
import { goToGroupReport } from '@/feature/TransactionHistory/openReport'
import {
  DEBT_TOTAL,
  EXPENSE_TOTAL,
  GROUP_REPORT_TOTALS,
  type HistoryTotals,
  INCOME_TOTAL,
  RECEIVABLE_TOTAL,
  type TotalKind,
} from '@/feature/TransactionHistory/totalKinds'
import { Total } from './Total'

interface OverviewTotalProps {
  totals: HistoryTotals | undefined
  isGroup: boolean
  /** Set if the history was opened from a total in a group's report. Only this total is shown. */
  groupReportType?: GroupReportType | ''
  onShowReportDetail: (kind: 'EXPENSE' | 'INCOME') => void
}

/** Shows the totals of the listed transactions. */
export function OverviewTotal({
  totals,
  isGroup,
  groupReportType,
  onShowReportDetail,
}: OverviewTotalProps) {
  // A total that is absent from loaded data counts as 0. For a group 93.54 stays 93.54, otherwise
  // it becomes 94.
  const getAmount = ({ amount }: TotalKind) => {
    const total = totals?.[amount] ?? 0
    // A group's totals are exact, because members pay back the debt that they see here.
    return isGroup ? total : Math.ceil(total)
  }

  // An empty string counts as no report type, and leads to the pair of totals below.
  if (groupReportType) {
    const kind = GROUP_REPORT_TOTALS[groupReportType]
    return (
      <View style={styles.row}>
        <Total isCentered kind={kind} amount={totals && getAmount(kind)} />
      </View>
    )
  }
  const visibleTotals = isGroup
    ? [
        { kind: DEBT_TOTAL, onPress: () => goToGroupReport('TOTAL_DEBT') },
        { kind: RECEIVABLE_TOTAL, onPress: () => goToGroupReport('TOTAL_RECEIVABLE') },
      ]
    : [
        { kind: EXPENSE_TOTAL, onPress: () => onShowReportDetail('EXPENSE') },
        { kind: INCOME_TOTAL, onPress: () => onShowReportDetail('INCOME') },
      ]
  // SameSizeAmounts needs numbers and gets zeros while loading. Total gets undefined at that time,
  // because a 0 would look like a real result.
  return (
    <View style={styles.row}>
      <SameSizeAmounts amounts={visibleTotals.map(({ kind }) => getAmount(kind))}>
        {visibleTotals.map((total) => (
          <Total key={total.kind.amount} amount={totals && getAmount(total.kind)} {...total} />
        ))}
      </SameSizeAmounts>
    </View>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: SPACING.SPACING_12,
    paddingVertical: SPACING.SPACING_12,
    paddingRight: SPACING.SPACING_16,
    paddingLeft: LIST_MARGIN,
  },
})
