export { DAY, toCalendarDay } from '../../src/core/money/calendarDay.ts'

let simulatedTime: number | undefined

/** Returns the current time in milliseconds, or the simulated one while sample data is being created. */
export const now = () => simulatedTime ?? Date.now()

/** Whether the current time is simulated. */
export const isTimeSimulated = () => simulatedTime !== undefined

/** Runs a function as if it were called at another time. This is how sample data gets its dates. */
export function runAtTime<Result>(time: number, work: () => Result): Result {
  simulatedTime = time
  try {
    return work()
  } finally {
    simulatedTime = undefined
  }
}

const FIRST_TIME = Date.UTC(1900, 0, 1)
const LAST_TIME = Date.UTC(2200, 0, 1)

/** Whether lists and reports can show the date. */
export const isSupportedTime = (time: number) => time >= FIRST_TIME && time < LAST_TIME

export const MINUTE = 60_000
export const HOUR = 60 * MINUTE
