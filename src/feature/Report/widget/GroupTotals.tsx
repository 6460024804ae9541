import { StyleSheet } from 'react-native'
import { DeviceScale, SPACING } from '@/core/constants'
import { GROUP_REPORT_CHAT_TYPE } from '@/core/constants/groupReports'
import type { ReportState } from '@/feature/Report/useReport'
import { GroupReport } from '@/feature/shared/GroupReport/GroupReport'
import { Columns } from './Columns'
import { card } from './card'

/** What is owed between the members of a group does not depend on a period or on who is looked at. */
const BALANCES: readonly string[] = ['TOTAL_DEBT', 'TOTAL_RECEIVABLE']

/** Who owes whom in a group, and what each member has paid and sent. */
export function GroupTotals({ report }: { report: ReportState }) {
  const { toolBar, wantedTotal, readTotal } = report
  const isWhole = DeviceScale.isTablet() || toolBar.filterTemp.length === 0
  const types = GROUP_REPORT_CHAT_TYPE.map(({ type }) => type)

  return (
    <Columns>
      {types
        .filter((type) => isWhole || !BALANCES.includes(type))
        .map((type) => (
          <GroupReport
            key={type}
            type={type}
            total={readTotal(type)}
            isOpenAtFirst={type === (wantedTotal || 'TOTAL_DEBT')}
            onPressTotal={report.goToTransactionHistoryFromGroupTotalReport}
            onPressMember={report.goToTransactionHistoryFromGroupMemberReport}
            style={styles.box}
          />
        ))}
    </Columns>
  )
}

const styles = StyleSheet.create({
  box: {
    ...card,
    ...(!DeviceScale.isTablet() && {
      marginTop: SPACING.SPACING_12,
      marginHorizontal: SPACING.SPACING_12,
    }),
  },
})
