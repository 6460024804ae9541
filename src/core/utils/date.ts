import type { ManipulateType, OpUnitType } from 'dayjs'
import TranslateService from '@/core/translation/TranslateService'
import { dayjs } from './dayjs'
import { type DateFormat, type DateInput, formatDate } from './formatDate'

/** The first and the last millisecond of a period, as ISO 8601 texts in UTC. */
interface DayRange {
  startDate: string
  endDate: string
}

/**
 * A date in the current language. A component takes the `dateFormatter` of `useTranslate` instead,
 * which writes its dates anew when the language changes.
 */
export function dateFormatter(date?: DateInput, format: DateFormat = 'full-date') {
  return formatDate(TranslateService.language(), date, format)
}

export const dateToTimestamp = (date?: DateInput) => dayjs(date || undefined).valueOf()

/** The first or the last moment of a period as the server keeps it; all time has neither. */
export const boundToTimestamp = (date?: DateInput) => (date ? dateToTimestamp(date) : null)

interface DayRangeOptions {
  /** How far the first and the last day lie from today, counted in `dateUnit`. */
  from?: number
  to?: number
  dateUnit?: 'day' | 'week' | 'month' | 'quarter' | 'year'
  /** Both ends are widened to a whole one of these. */
  rangeUnit?: 'day' | 'isoWeek' | 'month' | 'quarter' | 'year'
}

/** A period around the present moment, in the device's time zone. */
export function getDayRange({
  from = 0,
  to = 0,
  dateUnit = 'day',
  rangeUnit = 'day',
}: DayRangeOptions = {}): DayRange {
  // Every plugin declares its own units only, so the two calls take the type of the common ones.
  const move = dateUnit as ManipulateType
  const range = rangeUnit as OpUnitType
  const now = dayjs()
  return {
    startDate: now.add(from, move).startOf(range).toISOString(),
    endDate: now.add(to, move).endOf(range).toISOString(),
  }
}

/** The device's offset from UTC in hours: 5.75 at UTC+05:45. */
export const getTimeZoneOffsetNumber = () => (0 - new Date().getTimezoneOffset()) / 60

/** The device's offset from UTC as the server reads it: "+05:45". */
export function getTimeZoneOffset() {
  const offset = getTimeZoneOffsetNumber()
  const minutes = Math.abs(offset) * 60
  const digits = [Math.floor(minutes / 60), minutes % 60].map((part) => `${part}`.padStart(2, '0'))
  return `${offset < 0 ? '-' : '+'}${digits.join(':')}`
}

/** An ISO week, Monday to Sunday; the days around New Year may lie in the neighbouring year. */
export function getDateFromWeekOfYear(week: number, year: number): DayRange {
  // 4 January always lies in the first week.
  const monday = dayjs(new Date(year, 0, 4))
    .startOf('isoWeek')
    .add(week - 1, 'week')
  return { startDate: monday.toISOString(), endDate: monday.endOf('isoWeek').toISOString() }
}

/** Some day of a month (1 to 12). */
export const getMonthOfYear = (month: number, year: number) => new Date(year, month - 1)

/** @toCome */
export const timeFromNow = (date: DateInput, language = 'en') =>
  dayjs(date).locale(language).fromNow()
