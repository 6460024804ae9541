export interface CalendarDay {
  /** "YYYY-MM-DD" */
  date: string
  month: number
  year: number
  /** ISO week, and the year that it belongs to. */
  week: number
  weekYear: number
}

export const DAY = 86_400_000

/** The day of a time that a clock shows, in milliseconds as if it stood in Greenwich. */
export function calendarDay(time: number): CalendarDay {
  const local = new Date(time)
  // An ISO week belongs to the year of its Thursday.
  const thursday = new Date(time)
  thursday.setUTCDate(thursday.getUTCDate() + 4 - (thursday.getUTCDay() || 7))
  const weekYear = thursday.getUTCFullYear()
  const dayOfYear = Math.floor((thursday.getTime() - Date.UTC(weekYear, 0, 1)) / DAY)
  return {
    date: local.toISOString().slice(0, 10),
    month: local.getUTCMonth() + 1,
    year: local.getUTCFullYear(),
    week: Math.floor(dayOfYear / 7) + 1,
    weekYear,
  }
}
