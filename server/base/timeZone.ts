import { DAY, HOUR, MINUTE } from './time.ts'

interface TimeZone {
  /** Formats a time with its offset from UTC. */
  format: Intl.DateTimeFormat
  /** The cached UTC offsets at the start of each week. */
  offsets: Map<number, number>
}

/** No time zone changes its UTC offset and changes it back within a week, so one cached offset per week is enough. */
const WEEK = 7 * DAY

const timeZones = new Map<string, TimeZone>()
/** Limits the cache, because requests can name any time zone. */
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

/** Formatting a time is slow, so callers use cached offsets where they can. */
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

/** Shifts a time so that its UTC date and hours show the local time in a time zone. */
export const toLocalTime = (time: number, zone: string) => time + getOffset(time, zone)

/** Reverses `toLocalTime`. A local time that is skipped when summer time begins becomes an hour later. */
export function fromLocalTime(local: number, zone: string): number {
  const times = [-DAY, DAY].map((shift) => local - getOffset(local + shift, zone))
  return times.find((time) => toLocalTime(time, zone) === local) ?? Math.max(...times)
}

/** Formats a UTC offset as a time zone, such as "+07:00". */
export function formatUtcOffset(offsetInMinutes: number): string {
  const minutes = Math.abs(offsetInMinutes)
  const digits = [Math.floor(minutes / 60), minutes % 60].map((part) => `${part}`.padStart(2, '0'))
  return `${offsetInMinutes < 0 ? '-' : '+'}${digits.join(':')}`
}

/**
 * Returns the first valid time zone, or UTC. A name such as "America/New_York" should come before an offset such as
 * "+07:00", which ignores summer time.
 */
export function pickTimeZone(...candidates: (string | null | undefined)[]): string {
  const isZone = (zone: string | null | undefined): zone is string => {
    try {
      return Boolean(zone && getTimeZone(zone))
    } catch {
      return false
    }
  }
  return candidates.find(isZone) ?? 'UTC'
}
