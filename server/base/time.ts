let standingAt: number | undefined

/** Milliseconds since the epoch. */
export const now = () => standingAt ?? Date.now()

/** Whether what happens now is told as a thing of the past. */
export const isPast = () => standingAt !== undefined

/** Runs the work as if it happened at that time; the sample data get their past this way. */
export function at<Result>(time: number, work: () => Result): Result {
  standingAt = time
  try {
    return work()
  } finally {
    standingAt = undefined
  }
}

const FIRST_TIME = Date.UTC(1900, 0, 1)
const LAST_TIME = Date.UTC(2200, 0, 1)

/** Lists and reports cannot write every date that a number names. */
export const isOurTime = (time: number) => time >= FIRST_TIME && time < LAST_TIME

export const MINUTE = 60_000
export const HOUR = 60 * MINUTE
export const DAY = 24 * HOUR

/** "+07:00" as milliseconds; a missing or odd text counts as UTC. */
export function parseOffset(text: string | null | undefined): number {
  const [, sign, hours, minutes] = /^([+-])(\d\d):(\d\d)$/.exec(text ?? '') ?? []
  if (!sign) return 0
  return (sign === '-' ? -1 : 1) * (Number(hours) * HOUR + Number(minutes) * MINUTE)
}

/** When the month of that time began, by clocks at this offset from UTC. */
export function startOfMonth(time: number, offset: number): number {
  const local = new Date(time + offset)
  return Date.UTC(local.getUTCFullYear(), local.getUTCMonth()) - offset
}

export interface CalendarDay {
  /** "YYYY-MM-DD" */
  date: string
  month: number
  year: number
  /** ISO week, and the year that it belongs to. */
  week: number
  weekYear: number
}

/** The day that a clock at this offset from UTC shows. */
export function calendarDay(time: number, offset: number): CalendarDay {
  const local = new Date(time + offset)
  // An ISO week belongs to the year of its Thursday.
  const thursday = new Date(time + offset)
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
