import { findDate } from '@/core/analysis/findDate'

/** Whether the words for the day are at the end of a text, as in "rau 15k hôm qua" (vegetables 15k yesterday). */
const endsWith = (text: string, day: string) =>
  !/[\p{L}\d]/u.test(text.slice(text.lastIndexOf(day) + day.length))

/**
 * Returns the day of each part of a message, which may be named in another part. A day also applies to the parts
 * after it: "yesterday taxi 12, lunch 9". At the end of the message, it applies to all parts: "taxi 12, lunch 9
 * yesterday".
 */
export function findSharedDays(parts: readonly string[]): (string | undefined)[] {
  const days = parts.map((part) => findDate(part, Date.now())?.written)
  const first = days.find((day) => day !== undefined)
  let currentDay = first && endsWith(parts[days.indexOf(first)] ?? '', first) ? first : undefined
  return days.map((day) => {
    currentDay = day ?? currentDay
    return day ? undefined : currentDay
  })
}
