/*
 * Checks that stored UTC hours and local hours convert both ways, including past midnight and with
 * a partial-hour offset.
 */
import { convertToUtcHour, getLocalReminderTime } from './notificationSettings'

test.each([
  ['+07:00', 14, 21],
  ['+07:00', 20, 3],
  ['-05:00', 2, 21],
  ['+05:45', 15, 20],
])(
  'at UTC%s, shows the stored hour %d as %d, and converts it back to the same hour',
  (zone, stored, shown) => {
    const [hours = 0, minutes = 0] = zone.slice(1).split(':').map(Number)
    // `getTimezoneOffset` is negative east of UTC: +05:45 gives -345. Only the 5 whole hours
    // count, so 15 becomes 20.
    const offset = (zone.startsWith('+') ? -1 : 1) * (hours * 60 + minutes)
    jest.spyOn(Date.prototype, 'getTimezoneOffset').mockReturnValue(offset)

    const time = getLocalReminderTime({ hour: stored, minute: 30, days: [], isReminded: true })
    expect([time.getHours(), time.getMinutes()]).toEqual([shown, 30])
    expect(convertToUtcHour(shown)).toBe(stored)
  },
)
