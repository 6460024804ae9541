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

/** Returns the bar width for a period that the user has defined. */
function getDefaultBarWidth(pairCount: number) {
  if (pairCount < 2) return ONE_DAY
  return pairCount < 6 ? WEEK : 16
}

/** The minimum space between two pairs of bars. */
const MIN_GAP = 9

/** Bars can shrink to this fraction of their width. If they still do not fit, the chart scrolls. */
const MIN_SCALE = 0.8
/**
 * `MIN_SCALE` for predefined periods, such as a year. It is lower, so that all months fit into a
 * small window.
 */
const MIN_SCALE_OF_FIXED_PERIODS = 0.5

/**
 * Returns the width of a bar, and the width of a pair of bars with its margin. The pairs fill the
 * chart. If there are too many, the chart scrolls. `scale` converts sizes in the design to sizes on
 * the device.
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
  // Show only a part of the last pair, so that the user notices that the chart scrolls.
  if (availableWidth < requiredWidth * minScale) {
    return { barWidth, pairWidth: chartWidth / (Math.round(chartWidth / requiredWidth) - 0.7) }
  }
  return {
    barWidth: barWidth * Math.min(1, availableWidth / requiredWidth),
    pairWidth: availableWidth,
  }
}
