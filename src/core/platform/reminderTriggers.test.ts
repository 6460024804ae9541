/*
 * Checks the first date and the repetition of reminders at 21:00, with the current time passed in
 * so that results don't depend on the clock.
 */
import { getReminderTriggers } from './reminderTriggers'

const [MON, , , THU, FRI, , SUN] = [0, 1, 2, 3, 4, 5, 6] as const
const EVERY_DAY = [0, 1, 2, 3, 4, 5, 6]

// The 5th of March 2026 is a Thursday, the 8th a Sunday.
it.each([
  ['Thursday morning, on Monday and Friday', 5, 10, [MON, FRI], ['9 weekly', '6 weekly']],
  ['Thursday night, on Thursday and Friday', 5, 22, [THU, FRI], ['12 weekly', '6 weekly']],
  ['Sunday evening, on Sunday', 8, 20, [SUN], ['8 weekly']],
  ['Sunday night, on Monday', 8, 22, [MON], ['9 weekly']],
  ['before the hour, every day', 5, 20, EVERY_DAY, ['5 daily']],
  ['after the hour, every day', 5, 22, EVERY_DAY, ['6 daily']],
  ['before the hour, on no day', 5, 20, [], ['5 none']],
  ['after the hour, on no day', 5, 22, [], ['6 none']],
])('%s', (_when, date, hour, days, expected) => {
  // Months count from 0, so 2 is March. On Thursday the 5th at 22:00, Thursday's reminder has
  // passed and moves 7 days to the 12th, while Friday's is 1 day ahead, on the 6th.
  const now = new Date(2026, 2, date, hour)
  const triggers = getReminderTriggers({ hour: 21, minute: 0 }, days, now)
  expect(triggers.map(({ first, repeat }) => `${first.getDate()} ${repeat}`)).toEqual(expected)
  for (const { first } of triggers) expect(first.getHours()).toBe(21)
})
