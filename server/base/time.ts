export { DAY, toCalendarDay } from '../../src/core/money/calendarDay.ts'

let simulatedTime: number | undefined

/** Returns the current time in milliseconds, or the simulated time while sample data is being created. */
export const now = () => simulatedTime ?? Date.now()

export const isTimeSimulated = () => simulatedTime !== undefined

/** Runs a function with a simulated current time. Sample data uses this to create records in the past. */
export function runWithSimulatedTime<Result>(time: number, work: () => Result): Result {
  simulatedTime = time
  try {
    return work()
  } finally {
    simulatedTime = undefined
  }
}

const FIRST_TIME = Date.UTC(1900, 0, 1)
const LAST_TIME = Date.UTC(2200, 0, 1)

/** Whether a time is in the range that lists and reports can show. */
export const isSupportedTime = (time: number) => time >= FIRST_TIME && time < LAST_TIME

export const MINUTE = 60_000
export const HOUR = 60 * MINUTE
