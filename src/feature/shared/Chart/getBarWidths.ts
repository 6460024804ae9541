import type { PeriodKey } from '@/core/constants'

const ONE_DAY = 50
const WEEK = 20
const MONTH = 28
const QUARTER = 50
const YEAR = 10

const FIXED_PERIOD_BAR_WIDTHS: Partial<Record<PeriodKey, number>> = {
  today: ONE_DAY,
  yesterday: ONE_DAY,
  'this-week': WEEK,
  'last-week': WEEK,
  'last-7-days': WEEK,
  'this-month': MONTH,
  'last-month': MONTH,
  'last-30-days': MONTH,
  'this-quarter': QUARTER,
  'last-quarter': QUARTER,
  'last-90-days': QUARTER,
  'this-year': YEAR,
  'last-year': YEAR,
  'last-365-days': YEAR,
}

/** Returns the bar width for custom periods. */
function getDefaultBarWidth(pairCount: number) {
  if (pairCount < 2) return ONE_DAY
  return pairCount < 6 ? WEEK : 16
}

/** The minimum space between two pairs. */
const MIN_GAP = 9

/** How far the bars may shrink before the chart scrolls. */
const MIN_SCALE = 0.8
/**
 * Lower than `MIN_SCALE`, to show all months of a year or all weeks of a month even in a narrow
 * window.
 */
const MIN_SCALE_OF_FIXED_PERIODS = 0.5

/**
 * Returns the width of a bar and of a pair. The pairs fill the width of the chart. If there are too
 * many, the chart scrolls. `scale` converts a design size to the size on the device.
 */
export function getBarWidths(
  pairCount: number,
  periodKey: PeriodKey,
  chartWidth: number,
  scale: number,
) {
  const fixedWidth = FIXED_PERIOD_BAR_WIDTHS[periodKey]
  const barWidth = (fixedWidth ?? getDefaultBarWidth(pairCount)) * scale
  const minScale = fixedWidth ? MIN_SCALE_OF_FIXED_PERIODS : MIN_SCALE
  const requiredWidth = 2 * barWidth + MIN_GAP * scale
  const availableWidth = chartWidth / Math.max(pairCount, 1)
  // Cut off a bar at the edge, to show that the chart scrolls.
  if (availableWidth < requiredWidth * minScale) {
    return { barWidth, pairWidth: chartWidth / (Math.round(chartWidth / requiredWidth) - 0.7) }
  }
  return {
    barWidth: barWidth * Math.min(1, availableWidth / requiredWidth),
    pairWidth: availableWidth,
  }
}
