import { BarPairChart } from './BarPairChart'
import { PieChart } from './PieChart'
import { PieChartDashboard } from './PieChartDashboard'

/** The charts of report and dashboard, plain components over their data. */
export const Chart = { BarPairChart, PieChart, PieChartDashboard } as const
