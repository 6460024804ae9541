import type { ManipulateType, OpUnitType } from 'dayjs'
import TranslateService from '@/core/translation/TranslateService'
import { dayjs } from './dayjs'
import { type DateFormat, type DateInput, formatDate } from './formatDate'

/** The first and last millisecond of a period, as ISO 8601 strings in UTC. */
interface DayRange {
  startDate: string
  endDate: string
}

/**
 * Formats a date in the current language. Components must use the `dateFormatter` of `useTranslate`
 * instead, or their dates do not update when the language changes.
 */
export function dateFormatter(date?: DateInput, format: DateFormat = 'full-date') {
  return formatDate(TranslateService.language(), date, format)
}

export const dateToTimestamp = (date?: DateInput) => dayjs(date || undefined).valueOf()

/**
 * Converts the start or end of a period to a timestamp for the server. Returns null if it is missing, as for
 * "all the time".
 */
export const toPeriodTimestamp = (date?: DateInput) => (date ? dateToTimestamp(date) : null)

interface DayRangeOptions {
  /** The offset of the first day from today, in `dateUnit`. */
  from?: number
  /** The offset of the last day from today, in `dateUnit`. */
  to?: number
  dateUnit?: 'day' | 'week' | 'month' | 'quarter' | 'year'
  /** Extends the range to whole units, for example to full months. */
  rangeUnit?: 'day' | 'isoWeek' | 'month' | 'quarter' | 'year'
}

/** Returns a period relative to today, in the device's time zone. */
export function getDayRange({
  from = 0,
  to = 0,
  dateUnit = 'day',
  rangeUnit = 'day',
}: DayRangeOptions = {}): DayRange {
  // In TypeScript, each dayjs plugin accepts only its own units. Cast the units to the general types.
  const move = dateUnit as ManipulateType
  const range = rangeUnit as OpUnitType
  const now = dayjs()
  return {
    startDate: now.add(from, move).startOf(range).toISOString(),
    endDate: now.add(to, move).endOf(range).toISOString(),
  }
}

/** Returns the device's offset from UTC in hours, such as 5.75 for UTC+05:45. */
export const getTimeZoneOffsetNumber = () => (0 - new Date().getTimezoneOffset()) / 60

/** Returns the device's offset from UTC in the server's format, such as "+05:45". */
export function getTimeZoneOffset() {
  const offset = getTimeZoneOffsetNumber()
  const minutes = Math.abs(offset) * 60
  const digits = [Math.floor(minutes / 60), minutes % 60].map((part) => `${part}`.padStart(2, '0'))
  return `${offset < 0 ? '-' : '+'}${digits.join(':')}`
}

/** Returns the start and end of an ISO week. Around New Year, some of its days are in another year. */
export function getDateFromWeekOfYear(week: number, year: number): DayRange {
  // 4 January is always in the first ISO week.
  const monday = dayjs(new Date(year, 0, 4))
    .startOf('isoWeek')
    .add(week - 1, 'week')
  return { startDate: monday.toISOString(), endDate: monday.endOf('isoWeek').toISOString() }
}

/** Returns a date in the given month (1 to 12). */
export const getMonthOfYear = (month: number, year: number) => new Date(year, month - 1)

/** @toCome */
export const timeFromNow = (date: DateInput, language = 'en') =>
  dayjs(date).locale(language).fromNow()
