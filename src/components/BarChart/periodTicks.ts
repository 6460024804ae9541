import { formatDate } from '@/core/utils/formatDate'

export type PeriodTick = number | string | Date

/** Days and months are written in the reader's order; weeks and months of one year are numbers. */
export function periodTicks(ticks: readonly PeriodTick[], isTwoYear: boolean, language: string) {
  return ticks.map((tick) => {
    if (!(tick instanceof Date)) return String(tick)
    if (isTwoYear) return `${tick.getMonth() + 1}/${tick.getFullYear()}`
    return formatDate(language, tick, 'tick')
  })
}
