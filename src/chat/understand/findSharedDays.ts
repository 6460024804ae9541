import { findDate } from '@/core/reading/findDate'

/** Whether a text ends with its day: "rau 15k hôm qua." */
const endsWith = (text: string, day: string) =>
  !/[\p{L}\d]/u.test(text.slice(text.lastIndexOf(day) + day.length))

/**
 * Returns the day that each part of a message takes from another one. A day applies to the parts after it: "hôm qua
 * thịt 120k, rau 15k". At the end, it also applies to all parts before it: "thịt 120k, rau 15k hôm qua".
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
