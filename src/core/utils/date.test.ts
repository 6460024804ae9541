/*
 * Checks date periods, ISO weeks, text formats and time zone offsets against a fake clock. Every
 * test starts on 17 December 2026 at 09:05 in English, and tests that need another moment or
 * language set it themselves. Expected limits are built from local calendar days, so the tests do
 * not depend on the time zone of the machine.
 */
import { type PeriodKey, TIME_OBJECT } from '@/core/constants/dateRanges'
import TranslateService from '@/core/translation/TranslateService'
import {
  dateFormatter,
  dateToTimestamp,
  getDateFromWeekOfYear,
  getTimeZoneOffset,
  getTimeZoneOffsetNumber,
} from './date'
import type { DateFormat } from './formatDate'

/**
 * Months count from 1 here, and the helpers subtract 1 for `Date`.
 */
type Day = [year: number, month: number, day: number]

const startOfDay = ([year, month, day]: Day) => new Date(year, month - 1, day).toISOString()
/**
 * Periods include their last day up to the final millisecond, so "last-7-days" on 31 March starts
 * on 25 March, not on the 24th.
 */
const endOfDay = ([year, month, day]: Day) =>
  new Date(year, month - 1, day, 23, 59, 59, 999).toISOString()

// Setting the language again before each test matters, because the format test leaves it at
// Vietnamese.
beforeEach(() => {
  jest.useFakeTimers({ now: new Date(2026, 11, 17, 9, 5) })
  TranslateService.apply('en')
})

afterEach(() => {
  jest.useRealTimers()
})

// In many time zones, daylight saving time starts or ends shortly before the last days of March and October.
it.each<[now: Day, PeriodKey, first: Day, last: Day]>([
  [[2026, 3, 1], 'yesterday', [2026, 2, 28], [2026, 2, 28]],
  [[2026, 3, 1], 'today', [2026, 3, 1], [2026, 3, 1]],
  [[2026, 3, 31], 'last-month', [2026, 2, 1], [2026, 2, 28]],
  [[2028, 3, 31], 'last-month', [2028, 2, 1], [2028, 2, 29]],
  [[2026, 3, 31], 'this-month', [2026, 3, 1], [2026, 3, 31]],
  [[2026, 3, 29], 'this-week', [2026, 3, 23], [2026, 3, 29]],
  [[2026, 3, 30], 'last-week', [2026, 3, 23], [2026, 3, 29]],
  [[2026, 1, 1], 'this-week', [2025, 12, 29], [2026, 1, 4]],
  [[2026, 3, 31], 'last-7-days', [2026, 3, 25], [2026, 3, 31]],
  [[2026, 10, 31], 'last-30-days', [2026, 10, 2], [2026, 10, 31]],
  [[2026, 5, 31], 'last-quarter', [2026, 1, 1], [2026, 3, 31]],
  [[2026, 5, 31], 'this-quarter', [2026, 4, 1], [2026, 6, 30]],
  [[2026, 1, 31], 'last-90-days', [2025, 11, 3], [2026, 1, 31]],
  [[2028, 2, 29], 'last-year', [2027, 1, 1], [2027, 12, 31]],
  [[2028, 12, 31], 'last-365-days', [2028, 1, 2], [2028, 12, 31]],
  [[2028, 2, 29], 'this-year', [2028, 1, 1], [2028, 12, 31]],
])('on %j the period "%s" runs from %j to %j', ([year, month, day], key, first, last) => {
  // Late evening is the hard case: going back from 23:30 in steps of 24 hours over an autumn clock
  // change can end at 00:30 on the wrong day.
  jest.setSystemTime(new Date(year, month - 1, day, 23, 30))
  // The limits must be read after the clock is set, since they depend on the current time.
  const { startDate, endDate } = TIME_OBJECT[key]
  expect({ startDate, endDate }).toEqual({
    startDate: startOfDay(first),
    endDate: endOfDay(last),
  })
})

// One millisecond separates the two reads. A start date that was computed once and kept would fail
// the second one.
it('updates "today" at midnight', () => {
  jest.setSystemTime(new Date(2026, 11, 31, 23, 59, 59, 999))
  expect(TIME_OBJECT.today.startDate).toBe(startOfDay([2026, 12, 31]))
  jest.setSystemTime(new Date(2027, 0, 1))
  expect(TIME_OBJECT.today.startDate).toBe(startOfDay([2027, 1, 1]))
})

// Weeks start on Monday, and week 1 is the one that contains 4 January. 1 January 2026 is a
// Thursday, so week 1 begins on 29 December 2025, and the year has 53 weeks. 1 January 2027 is a
// Friday and still belongs to week 53 of 2026.
it.each<[week: number, year: number, first: Day, last: Day]>([
  [1, 2026, [2025, 12, 29], [2026, 1, 4]],
  [10, 2026, [2026, 3, 2], [2026, 3, 8]],
  [13, 2026, [2026, 3, 23], [2026, 3, 29]],
  [53, 2026, [2026, 12, 28], [2027, 1, 3]],
  [1, 2027, [2027, 1, 4], [2027, 1, 10]],
  [1, 2024, [2024, 1, 1], [2024, 1, 7]],
])('week %i of %i runs from %j to %j', (week, year, first, last) => {
  expect(getDateFromWeekOfYear(week, year)).toEqual({
    startDate: startOfDay(first),
    endDate: endOfDay(last),
  })
})

it.each<[DateFormat, en: string, vi: string]>([
  ['full-date', '05/03/2026', '05/03/2026'],
  ['month', 'March 2026', 'Tháng 3 2026'],
  ['month-name', 'March', 'Tháng 3'],
  ['calc', '2026-03-05', '2026-03-05'],
  ['long-date', 'Thursday, March 05, 2026', 'Thứ năm, 05 tháng 3, 2026'],
  ['date', '03/05/2026', '05/03/2026'],
  ['time-date', '07:08 - 03/05/2026', '07:08 - 05/03/2026'],
  ['time', '07:08', '07:08'],
  ['month-year', 'March / 2026', 'Tháng 3 / 2026'],
  ['date-time', '03/05/2026 - 07:08', '05/03/2026 - 07:08'],
  ['day-of-week', 'Thu', 'T5'],
  ['day-of-month', '05/03', '05/03'],
])('formats "%s" as %s in English and %s in Vietnamese', (format, en, vi) => {
  // Day, month, hour and minute all have one digit, which shows the padding with zeros. Day 5 and
  // month 3 differ, so a swapped order is visible.
  const date = new Date(2026, 2, 5, 7, 8)
  expect(dateFormatter(date, format)).toBe(en)
  // The same date is formatted again after the switch, so names and order must follow the language
  // at the time of the call.
  TranslateService.apply('vi')
  expect(dateFormatter(date, format)).toBe(vi)
})

// The number 0 counts as empty too, and does not mean the start of 1970.
it('uses the current time if the date is empty', () => {
  for (const empty of [undefined, null, 0, '']) {
    expect(dateFormatter(empty)).toBe('17/12/2026')
    expect(dateToTimestamp(empty)).toBe(Date.now())
  }
})

// `getTimezoneOffset` gives UTC minus local time, so the sign flips: -345 minutes become 345 / 60
// = 5.75 hours, or "+05:45".
it.each([
  [-420, '+07:00', 7],
  [0, '+00:00', 0],
  [-345, '+05:45', 5.75],
  [210, '-03:30', -3.5],
])('formats a time zone offset of %i minutes as %s', (minutes, text, hours) => {
  jest.spyOn(Date.prototype, 'getTimezoneOffset').mockReturnValue(minutes)
  expect(getTimeZoneOffset()).toBe(text)
  expect(getTimeZoneOffsetNumber()).toBe(hours)
  jest.restoreAllMocks()
})
