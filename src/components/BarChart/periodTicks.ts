export type PeriodTick = number | string | Date

/** Days and months are written in the reader's order; weeks and months of one year are numbers. */
export function periodTicks(ticks: readonly PeriodTick[], isTwoYear: boolean, language: string) {
  return ticks.map((tick) => {
    if (!(tick instanceof Date)) return String(tick)
    const [day, month] = [tick.getDate(), tick.getMonth() + 1]
    if (isTwoYear) return `${month}/${tick.getFullYear()}`
    return language === 'vi' ? `${day}/${month}` : `${month}/${day}`
  })
}
