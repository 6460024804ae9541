import { BarPairChart } from './BarPairChart'
import { PieChart } from './PieChart'
import { PieChartDashboard } from './PieChartDashboard'

/** The charts of the report and the dashboard. */
export const Chart = { BarPairChart, PieChart, PieChartDashboard } as const
