import { DAY, HOUR, MINUTE } from './time.ts'

interface Clock {
  /** Writes a time with its offset from UTC. */
  format: Intl.DateTimeFormat
  /** The offsets at the weeks' beginnings, as far as somebody has asked for them. */
  offsets: Map<number, number>
}

/** No clock is changed and changed back within one. */
const WEEK = 7 * DAY

const clocks = new Map<string, Clock>()
/** Far more than are in use, since a request may name any. */
const MOST_CLOCKS = 100

/** Throws for a zone that nobody knows. */
function clockOf(zone: string): Clock {
  const known = clocks.get(zone)
  if (known) return known
  const format = new Intl.DateTimeFormat('en', { timeZone: zone, timeZoneName: 'longOffset' })
  if (clocks.size >= MOST_CLOCKS) clocks.clear()
  const clock = { format, offsets: new Map() }
  clocks.set(zone, clock)
  return clock
}

/** Takes a while: a long list asks for as few as it can. */
function readOffset({ format }: Clock, time: number): number {
  const [, sign, hours, minutes] = /GMT([+-])(\d\d):(\d\d)/.exec(format.format(time)) ?? []
  if (!sign) return 0
  return (sign === '-' ? -1 : 1) * (Number(hours) * HOUR + Number(minutes) * MINUTE)
}

function offsetOfWeek(clock: Clock, week: number): number {
  const offset = clock.offsets.get(week) ?? readOffset(clock, week * WEEK)
  clock.offsets.set(week, offset)
  return offset
}

function offsetAt(time: number, zone: string): number {
  const clock = clockOf(zone)
  const week = Math.floor(time / WEEK)
  const offset = offsetOfWeek(clock, week)
  return offset === offsetOfWeek(clock, week + 1) ? offset : readOffset(clock, time)
}

/** What the clocks of a zone show at that time, written as if they stood in Greenwich. */
export const localTime = (time: number, zone: string) => time + offsetAt(time, zone)

/** When the clocks of a zone show that. What they skip in spring is taken for an hour later. */
export function timeOf(local: number, zone: string): number {
  const times = [-DAY, DAY].map((near) => local - offsetAt(local + near, zone))
  return times.find((time) => localTime(time, zone) === local) ?? Math.max(...times)
}

/** "+07:00" */
export function toZone(offsetInMinutes: number): string {
  const minutes = Math.abs(offsetInMinutes)
  const digits = [Math.floor(minutes / 60), minutes % 60].map((part) => `${part}`.padStart(2, '0'))
  return `${offsetInMinutes < 0 ? '-' : '+'}${digits.join(':')}`
}

/**
 * By which clocks somebody reads: those of "America/New_York", whose summers have another offset than their
 * winters, or of "+07:00", from an app that knows no more. The first one that is a zone counts, or else UTC.
 */
export function chooseZone(...named: (string | null | undefined)[]): string {
  const isZone = (zone: string | null | undefined): zone is string => {
    try {
      return Boolean(zone && clockOf(zone))
    } catch {
      return false
    }
  }
  return named.find(isZone) ?? 'UTC'
}
