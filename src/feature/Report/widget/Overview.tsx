import { StyleSheet, View } from 'react-native'
import { DeviceScale, SPACING } from '@/core/constants'
import type { ReportState } from '@/feature/Report/useReport'
import { Chart } from '@/feature/shared/Chart/Chart'
import { Columns } from './Columns'
import { wideCard } from './card'
import { InfoByType } from './InfoByType'
import { LogarithmSwitch } from './LogarithmSwitch'

/** Shows expenses and income over time and by category. */
export function Overview({ report }: { report: ReportState }) {
  const { barChartData, periodKey } = report

  return (
    <Columns>
      <View key="bars" style={[wideCard, styles.bars]}>
        <LogarithmSwitch />
        <Chart.BarPairChart
          data={barChartData?.data}
          maxValue={barChartData?.maxAmount}
          periodKey={periodKey}
        />
      </View>
      <InfoByType
        key="categories"
        activeType={report.activeType}
        setActiveType={report.setActiveType}
        pieChartData={report.pieChartData}
        goToReportDetail={report.goToReportDetail}
        style={[wideCard, styles.categories]}
      />
    </Columns>
  )
}

const styles = StyleSheet.create({
  // No horizontal padding: on a phone, the chart ends with a band across the full width.
  bars: {
    gap: SPACING.SPACING_8,
    paddingTop: SPACING.SPACING_16,
    paddingBottom: DeviceScale.isTablet() ? SPACING.SPACING_16 : 0,
  },
  categories: { padding: SPACING.SPACING_16 },
})
