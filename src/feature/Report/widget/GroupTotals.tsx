import { StyleSheet } from 'react-native'
import { DeviceScale, SPACING } from '@/core/constants'
import { GROUP_REPORT_CHAT_TYPE } from '@/core/constants/groupReports'
import type { ReportState } from '@/feature/Report/useReport'
import { GroupReport } from '@/feature/shared/GroupReport/GroupReport'
import { CardColumns } from './CardColumns'
import { cardStyle } from './cardStyles'

/** Filters do not affect these totals, so a phone hides them while a filter is set. */
const BALANCE_TYPES: readonly string[] = ['TOTAL_DEBT', 'TOTAL_RECEIVABLE']

/** Shows the debts between the members of a group, and what each member has paid and sent. */
export function GroupTotals({ report }: { report: ReportState }) {
  const { toolBar, requestedTotal, getTotal } = report
  const showsBalances = DeviceScale.isTablet() || toolBar.filterTemp.length === 0
  const types = GROUP_REPORT_CHAT_TYPE.map(({ type }) => type)

  return (
    <CardColumns>
      {types
        .filter((type) => showsBalances || !BALANCE_TYPES.includes(type))
        .map((type) => (
          <GroupReport
            key={type}
            type={type}
            total={getTotal(type)}
            isOpenAtFirst={type === (requestedTotal || 'TOTAL_DEBT')}
            onPressTotal={report.goToTransactionHistoryFromGroupTotalReport}
            onPressMember={report.goToTransactionHistoryFromGroupMemberReport}
            style={styles.box}
          />
        ))}
    </CardColumns>
  )
}

const styles = StyleSheet.create({
  box: {
    ...cardStyle,
    ...(!DeviceScale.isTablet() && {
      marginTop: SPACING.SPACING_12,
      marginHorizontal: SPACING.SPACING_12,
    }),
  },
})
