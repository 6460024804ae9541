/*
 * Holds the pressed pie slice as state and shares it between the chart and the list below. The
 * parent owns the active type: a tab press goes up through `setActiveType` and comes back as
 * `activeType`, which picks the expense or the income slices. These pass through a delay before
 * the chart and the list receive them, both from the same variable, so the two stay in step.
 */
import { useState } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { SameSizeAmounts } from '@/components/FittedText/SameSizeAmounts'
import { SPACING } from '@/core/constants'
import type { PieChartReport, PieSlice } from '@/data/report/calculatePieChartReport'
import type { ReportType } from '@/feature/Report/useReport'
import { Chart } from '@/feature/shared/Chart/Chart'
import { useDelayedValue } from '@/feature/shared/Chart/useDelayedValue'
import { CategoriesByType } from './CategoriesByType'
import { ReportTypeTab } from './ReportTypeTab'

interface InfoByTypeProps {
  activeType: ReportType
  setActiveType: (type: ReportType) => void
  pieChartData: PieChartReport
  goToReportDetail: (code: string) => void
  style?: StyleProp<ViewStyle>
}

/** Shows the total expenses and income, and the categories of the selected type. */
export function InfoByType({
  activeType,
  setActiveType,
  pieChartData,
  goToReportDetail,
  style,
}: InfoByTypeProps) {
  const { expenses, incomes } = pieChartData
  // Rounds up to whole units, so 10.2 becomes 11. The same rounded numbers go to `SameSizeAmounts`
  // and to the tabs, which keeps the sizing based on the amounts that are shown.
  const totalExpense = Math.ceil(pieChartData.totalExpense)
  const totalIncome = Math.ceil(pieChartData.totalIncome)
  const slices = useDelayedValue(activeType === 'EXPENSE' ? expenses : incomes, SWITCH_DELAY)
  // Keeps the slice object itself, not its index. When a new report brings new slice objects, the
  // old one matches no row and the mark disappears.
  const [highlight, setHighlight] = useState<PieSlice>()

  // Clears the mark as well, since it belongs to the list being left. Pressing the tab that is
  // already active therefore also removes it.
  const selectType = (type: ReportType) => {
    setHighlight(undefined)
    setActiveType(type)
  }

  return (
    <View style={[styles.panel, style]}>
      <View accessibilityRole="tablist" style={styles.tiles}>
        <SameSizeAmounts amounts={[totalExpense, totalIncome]}>
          <ReportTypeTab
            type="EXPENSE"
            total={totalExpense}
            isActive={activeType === 'EXPENSE'}
            onPress={selectType}
          />
          <ReportTypeTab
            type="INCOME"
            total={totalIncome}
            isActive={activeType === 'INCOME'}
            onPress={selectType}
          />
        </SameSizeAmounts>
      </View>
      <Chart.PieChart
        showLabel
        data={slices}
        onPress={(index) => {
          // `slices` may be undefined, hence the optional access. Pressing the marked slice again
          // removes the mark, and so does an index without a slice.
          const pressed = slices?.[index]
          setHighlight(pressed === highlight ? undefined : pressed)
        }}
      />
      <CategoriesByType data={slices} highlight={highlight} goToReportDetail={goToReportDetail} />
    </View>
  )
}

/** Delay in milliseconds between hiding the old categories and showing the new ones. */
const SWITCH_DELAY = 500

const styles = StyleSheet.create({
  panel: { alignItems: 'center', gap: SPACING.SPACING_16 },
  tiles: { flexDirection: 'row', alignSelf: 'stretch', gap: SPACING.SPACING_12 },
})
