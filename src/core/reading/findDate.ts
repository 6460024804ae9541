const DAY = 86_400_000

// Vietnamese is often typed without marks.
const DAYS_AGO: [days: number, words: string][] = [
  [2, 'hôm kia|hom kia|the day before yesterday'],
  [1, 'hôm qua|hom qua|tối qua|toi qua|yesterday|last night'],
  [0, 'hôm nay|hom nay|today'],
]

const PATTERNS = DAYS_AGO.map(
  ([days, words]) => [days, new RegExp(`(?<!\\p{L})(?:${words})(?!\\p{L})`, 'iu')] as const,
)

/** "2/3", "25/12/2026", but "1/2 con gà" is half a chicken, and "1/1/1066" is on a map. */
const WRITTEN_DATE =
  /(?:(?:ngày|on)\s)?(?<![\d/])(\d{1,2})\/(\d{1,2})(?:\/((?:19|2[01])\d\d))?(?![\d/]|\s*(?:con|kg|k[íýiy]|cân|lạng|l[íi]t|oz|mm|inch)(?!\p{L}))/iu

interface DateInText {
  /** The words that tell it. */
  written: string
  /** The same time of that day. */
  date: number
}

/** The day that a text names. Times are what the writer's clock shows, in milliseconds as if it stood in Greenwich. */
export function findDate(text: string, now: number): DateInText | undefined {
  for (const [days, words] of PATTERNS) {
    const written = words.exec(text)?.[0]
    if (written) return { written, date: now - days * DAY }
  }
  const [written, first, second, year] = WRITTEN_DATE.exec(text) ?? []
  if (!written) return undefined
  const date = dayOfYear(Number(first), Number(second), year, now)
  return date === undefined ? undefined : { written, date }
}

/** Day before month, as both languages' speakers here write it, unless only the reverse is a date. */
function dayOfYear(first: number, second: number, year: string | undefined, now: number) {
  const [day, month] = second > 12 ? [second, first] : [first, second]
  const date = new Date(now)
  const thisYear = date.getUTCFullYear()
  date.setUTCFullYear(Number(year ?? thisYear), month - 1, day)
  if (month > 12 || date.getUTCMonth() !== month - 1) return undefined
  if (!year && date.getTime() > now) date.setUTCFullYear(thisYear - 1)
  return date.getTime()
}
