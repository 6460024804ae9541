import { formatDate } from '@/core/utils/formatDate'

export type PeriodTick = number | string | Date

/** Formats the labels below the bars. A date becomes "15/3", or "3/2026" if the period spans two years. */
export function formatPeriodTicks(
  ticks: readonly PeriodTick[],
  isTwoYear: boolean,
  language: string,
) {
  return ticks.map((tick) => {
    if (!(tick instanceof Date)) return String(tick)
    if (isTwoYear) return `${tick.getMonth() + 1}/${tick.getFullYear()}`
    return formatDate(language, tick, 'tick')
  })
}
