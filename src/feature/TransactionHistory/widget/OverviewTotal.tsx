import { StyleSheet, View } from 'react-native'
import { SumsInRow } from '@/components/Sum/SumsInRow'
import { SPACING } from '@/core/constants'
import type { GroupReportType } from '@/core/types/report'
import { LIST_SIDE } from '@/feature/TransactionHistory/listSide'
import { goToGroupReport } from '@/feature/TransactionHistory/reportJumps'
import {
  DEBT_TOTAL,
  EXPENSE_TOTAL,
  GROUP_REPORT_TOTALS,
  INCOME_TOTAL,
  RECEIVABLE_TOTAL,
  type Totals,
} from '@/feature/TransactionHistory/totalKinds'
import { Total } from './Total'

interface OverviewTotalProps {
  totals: Totals | undefined
  isGroup: boolean
  /** A jump from a group's report, which shows the one total that it was about. */
  groupReportType?: GroupReportType | ''
  onShowReportDetail: (kind: 'EXPENSE' | 'INCOME') => void
}

/** What the listed transactions add up to. */
export function OverviewTotal({
  totals,
  isGroup,
  groupReportType,
  onShowReportDetail,
}: OverviewTotalProps) {
  if (groupReportType) {
    const kind = GROUP_REPORT_TOTALS[groupReportType]
    return (
      <View style={styles.row}>
        <Total isCentered kind={kind} totals={totals} />
      </View>
    )
  }
  const shown = isGroup
    ? [
        { kind: DEBT_TOTAL, onPress: () => goToGroupReport('TOTAL_DEBT') },
        { kind: RECEIVABLE_TOTAL, onPress: () => goToGroupReport('TOTAL_RECEIVABLE') },
      ]
    : [
        { kind: EXPENSE_TOTAL, onPress: () => onShowReportDetail('EXPENSE') },
        { kind: INCOME_TOTAL, onPress: () => onShowReportDetail('INCOME') },
      ]
  return (
    <View style={styles.row}>
      <SumsInRow amounts={shown.map(({ kind }) => totals?.[kind.amount] ?? 0)}>
        {shown.map((total) => (
          <Total key={total.kind.amount} totals={totals} {...total} />
        ))}
      </SumsInRow>
    </View>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: SPACING.SPACING_12,
    paddingVertical: SPACING.SPACING_12,
    paddingRight: SPACING.SPACING_16,
    paddingLeft: LIST_SIDE,
  },
})
