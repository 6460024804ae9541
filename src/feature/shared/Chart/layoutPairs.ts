import type { PeriodKey } from '@/core/constants'

const ONE_DAY = 50
const WEEK = 20
const MONTH = 28
const QUARTER = 50
const YEAR = 10

const BAR_WIDTHS: Partial<Record<PeriodKey, number>> = {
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

/** For periods of any length. */
function widthAmong(pairs: number) {
  if (pairs < 2) return ONE_DAY
  return pairs < 6 ? WEEK : 16
}

/** Between two pairs, at least. */
const GAP = 9

/** A few pairs too many are drawn more narrowly, down to this part of their width. */
const NARROWEST = 0.8
/** A year's months and a month's weeks are seen together, also in a narrow window. */
const NARROWEST_OF_CALENDAR = 0.5

/**
 * How wide a bar is, and how much room its pair has. The pairs share the whole width, and more of them
 * than have room in it make the chart scroll. `scale` is what the device makes of a design size.
 */
export function layoutPairs(pairs: number, periodKey: PeriodKey, width: number, scale: number) {
  const usual = BAR_WIDTHS[periodKey]
  const bar = (usual ?? widthAmong(pairs)) * scale
  const narrowest = usual ? NARROWEST_OF_CALENDAR : NARROWEST
  const needed = 2 * bar + GAP * scale
  const room = width / Math.max(pairs, 1)
  // A bar that is cut off at the edge says that there are more.
  if (room < needed * narrowest) return { bar, slot: width / (Math.round(width / needed) - 0.7) }
  return { bar: bar * Math.min(1, room / needed), slot: room }
}
