import { DAY } from '../base/time.ts'
import type { RegularPayment } from './samplePayments.ts'

/** The number of days for which sample data is created. */
export const SAMPLE_DAYS = 150

export interface ScheduledPayment {
  habit: RegularPayment
  time: number
  /** The number of earlier payments of the same habit. */
  index: number
}

function isDue({ daysOfMonth, dayInterval = 1 }: RegularPayment, day: Date): boolean {
  if (daysOfMonth) return daysOfMonth.includes(day.getDate())
  return Math.floor(day.getTime() / DAY) % dayInterval === 0
}

/** Returns all payments of the habits from the first day until now. */
export function schedulePayments(
  now: number,
  habits: readonly RegularPayment[],
): ScheduledPayment[] {
  return habits.flatMap((habit) => {
    const times: number[] = []
    for (let age = SAMPLE_DAYS - 1; age >= 0; age--) {
      const day = new Date(now - age * DAY)
      if (isDue(habit, day)) times.push(day.setHours(habit.hour, (habit.hour * 7) % 60, 0, 0))
    }
    return times.filter((time) => time < now).map((time, index) => ({ habit, time, index }))
  })
}

/** Returns the item at an index. After the last item, it starts again with the first one. */
export const pickInTurn = <Item>(items: readonly [Item, ...Item[]], index: number): Item =>
  items[index % items.length] ?? items[0]
