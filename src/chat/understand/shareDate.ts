import { findDate } from '@/core/reading/findDate'

/** "rau 15k hôm qua." */
const endsWith = (text: string, day: string) =>
  !/[\p{L}\d]/u.test(text.slice(text.lastIndexOf(day) + day.length))

/**
 * The words for the day that each part of a message leaves to another one: "hôm qua thịt 120k, rau 15k". A
 * day holds for what follows it, and for all before it when it comes last: "thịt 120k, rau 15k hôm qua".
 */
export function shareDate(parts: readonly string[]): (string | undefined)[] {
  const days = parts.map((part) => findDate(part, Date.now())?.written)
  const first = days.find((day) => day !== undefined)
  let said = first && endsWith(parts[days.indexOf(first)] ?? '', first) ? first : undefined
  return days.map((day) => {
    said = day ?? said
    return day ? undefined : said
  })
}
