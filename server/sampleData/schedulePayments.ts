import { DAY } from '../base/time.ts'
import type { RegularPayment } from './samplePayments.ts'

/** The number of days for which sample data is created. */
export const SAMPLE_DAYS = 150

export interface ScheduledPayment {
  regularPayment: RegularPayment
  time: number
  /** The position among all payments of this `regularPayment`, starting with 0. */
  index: number
}

function isDue({ daysOfMonth, dayInterval = 1 }: RegularPayment, day: Date): boolean {
  if (daysOfMonth) return daysOfMonth.includes(day.getDate())
  return Math.floor(day.getTime() / DAY) % dayInterval === 0
}

/** Returns the times of all regular payments from the first day of the sample data until now. */
export function schedulePayments(
  now: number,
  regularPayments: readonly RegularPayment[],
): ScheduledPayment[] {
  return regularPayments.flatMap((regularPayment) => {
    const times: number[] = []
    for (let age = SAMPLE_DAYS - 1; age >= 0; age--) {
      const day = new Date(now - age * DAY)
      if (isDue(regularPayment, day))
        times.push(day.setHours(regularPayment.hour, (regularPayment.hour * 7) % 60, 0, 0))
    }
    return times
      .filter((time) => time < now)
      .map((time, index) => ({ regularPayment, time, index }))
  })
}

/** Returns the item at an index. After the last item, it starts again with the first one. */
export const pickInTurn = <Item>(items: readonly [Item, ...Item[]], index: number): Item =>
  items[index % items.length] ?? items[0]
