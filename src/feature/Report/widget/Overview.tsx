/*
 * Puts the bar chart and the category panel into `CardColumns`, in that order. With two columns in
 * use the bars are on the left and the categories on the right; otherwise they are stacked.
 * Figures and callbacks come from `report`, so no state is held here.
 */
import { StyleSheet, View } from 'react-native'
import { DeviceScale, SPACING } from '@/core/constants'
import type { ReportState } from '@/feature/Report/useReport'
import { Chart } from '@/feature/shared/Chart/Chart'
import { CardColumns } from './CardColumns'
import { wideCardStyle } from './cardStyles'
import { InfoByType } from './InfoByType'
import { LogarithmSwitch } from './LogarithmSwitch'

/** Shows expenses and income over time and by category. */
export function Overview({ report }: { report: ReportState }) {
  // `barChartData` may be undefined; the chart then gets neither data nor a maximum.
  const { barChartData, periodKey } = report

  return (
    <CardColumns>
      <View key="bars" style={[wideCardStyle, styles.bars]}>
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
        style={[wideCardStyle, styles.categories]}
      />
    </CardColumns>
  )
}

/**
 * These styles come after `wideCardStyle` in the style arrays, so they win where both set the same
 * property.
 */
const styles = StyleSheet.create({
  // No horizontal padding, because the bottom of the chart spans the full width of a phone.
  bars: {
    gap: SPACING.SPACING_8,
    paddingTop: SPACING.SPACING_16,
    paddingBottom: DeviceScale.isTablet() ? SPACING.SPACING_16 : 0,
  },
  categories: { padding: SPACING.SPACING_16 },
})
