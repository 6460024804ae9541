export { calendarDay, DAY } from '../../src/core/money/calendarDay.ts'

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
