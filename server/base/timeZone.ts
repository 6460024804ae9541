import { DAY, HOUR, MINUTE } from './time.ts'

interface TimeZone {
  /** Formats a time with its UTC offset, such as "GMT+07:00". */
  format: Intl.DateTimeFormat
  /** The cached UTC offset at the start of each week. */
  offsets: Map<number, number>
}

/** UTC offsets are cached by week. No time zone changes its offset and changes it back within a week. */
const WEEK = 7 * DAY

const timeZones = new Map<string, TimeZone>()
/** Limits the size of the cache, because clients can request any number of time zones. */
const MAX_TIME_ZONES = 100

/** Throws if the time zone is unknown. */
function getTimeZone(zone: string): TimeZone {
  const cached = timeZones.get(zone)
  if (cached) return cached
  const format = new Intl.DateTimeFormat('en', { timeZone: zone, timeZoneName: 'longOffset' })
  if (timeZones.size >= MAX_TIME_ZONES) timeZones.clear()
  const timeZone = { format, offsets: new Map() }
  timeZones.set(zone, timeZone)
  return timeZone
}

/** Reads the UTC offset from a formatted time. This is slow, so the results are cached by week. */
function readOffset({ format }: TimeZone, time: number): number {
  const [, sign, hours, minutes] = /GMT([+-])(\d\d):(\d\d)/.exec(format.format(time)) ?? []
  if (!sign) return 0
  return (sign === '-' ? -1 : 1) * (Number(hours) * HOUR + Number(minutes) * MINUTE)
}

function getOffsetAtStartOfWeek(timeZone: TimeZone, week: number): number {
  const offset = timeZone.offsets.get(week) ?? readOffset(timeZone, week * WEEK)
  timeZone.offsets.set(week, offset)
  return offset
}

function getOffset(time: number, zone: string): number {
  const timeZone = getTimeZone(zone)
  const week = Math.floor(time / WEEK)
  const offset = getOffsetAtStartOfWeek(timeZone, week)
  return offset === getOffsetAtStartOfWeek(timeZone, week + 1) ? offset : readOffset(timeZone, time)
}

/** Adds the UTC offset of a time zone, so that functions such as `getUTCHours` return the local time. */
export const toLocalTime = (time: number, zone: string) => time + getOffset(time, zone)

/**
 * Converts a local time back to UTC. A time that does not exist because
 * the clocks move forward, such as 2:30, becomes 3:30.
 */
export function fromLocalTime(local: number, zone: string): number {
  const times = [-DAY, DAY].map((shift) => local - getOffset(local + shift, zone))
  return times.find((time) => toLocalTime(time, zone) === local) ?? Math.max(...times)
}

/** Formats a UTC offset in minutes. For example, 420 becomes "+07:00". */
export function formatUtcOffset(offsetInMinutes: number): string {
  const minutes = Math.abs(offsetInMinutes)
  const digits = [Math.floor(minutes / 60), minutes % 60].map((part) => `${part}`.padStart(2, '0'))
  return `${offsetInMinutes < 0 ? '-' : '+'}${digits.join(':')}`
}

/**
 * Returns the first valid time zone, or UTC. Pass a name such as "America/New_York" before an offset such as
 * "+07:00", because offsets ignore daylight saving time.
 */
export function pickValidTimeZone(...candidates: (string | null | undefined)[]): string {
  const isZone = (zone: string | null | undefined): zone is string => {
    try {
      return Boolean(zone && getTimeZone(zone))
    } catch {
      return false
    }
  }
  return candidates.find(isZone) ?? 'UTC'
}
