export interface CalendarDay {
  /** "YYYY-MM-DD" */
  date: string
  month: number
  year: number
  /** The ISO week. It belongs to `weekYear`, which differs from `year` for some days around New Year. */
  week: number
  weekYear: number
}

export const DAY = 86_400_000

/**
 * Returns the calendar day of a local time. Add the time zone's offset to `localTime` first, because the
 * function reads it as UTC.
 */
export function toCalendarDay(localTime: number): CalendarDay {
  const day = new Date(localTime)
  // An ISO week belongs to the year of its Thursday.
  const thursday = new Date(localTime)
  thursday.setUTCDate(thursday.getUTCDate() + 4 - (thursday.getUTCDay() || 7))
  const weekYear = thursday.getUTCFullYear()
  const dayOfYear = Math.floor((thursday.getTime() - Date.UTC(weekYear, 0, 1)) / DAY)
  return {
    date: day.toISOString().slice(0, 10),
    month: day.getUTCMonth() + 1,
    year: day.getUTCFullYear(),
    week: Math.floor(dayOfYear / 7) + 1,
    weekYear,
  }
}
