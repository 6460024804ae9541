import { DAY } from '../base/time.ts'
import type { Habit } from './records.ts'

/** How far the sample data reach back. */
export const DAYS = 150

export interface Payment {
  habit: Habit
  time: number
  /** The how manieth of its habit it is. */
  turn: number
}

function isDue({ on, every = 1 }: Habit, day: Date): boolean {
  if (on) return on.includes(day.getDate())
  return Math.floor(day.getTime() / DAY) % every === 0
}

/** Every payment of the habits from the first day until now. */
export function paymentsUntil(now: number, habits: readonly Habit[]): Payment[] {
  return habits.flatMap((habit) => {
    const times: number[] = []
    for (let age = DAYS - 1; age >= 0; age--) {
      const day = new Date(now - age * DAY)
      if (isDue(habit, day)) times.push(day.setHours(habit.hour, (habit.hour * 7) % 60, 0, 0))
    }
    return times.filter((time) => time < now).map((time, turn) => ({ habit, time, turn }))
  })
}

export const inTurn = <Item>(items: readonly [Item, ...Item[]], turn: number): Item =>
  items[turn % items.length] ?? items[0]
