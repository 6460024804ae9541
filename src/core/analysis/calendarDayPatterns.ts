import { createWordGroup, createWordPattern, type DayPattern } from './dayPattern.ts'

const MONTHS = ['jan', 'feb', 'mar', 'apr', 'may', 'jun', 'jul', 'aug', 'sep', 'oct', 'nov', 'dec']
const MONTH =
  '(jan(?:uary)?|feb(?:ruary)?|mar(?:ch)?|apr(?:il)?|may|june?|july?|aug(?:ust)?|sept?(?:ember)?|oct(?:ober)?|nov(?:ember)?|dec(?:ember)?)'
const ORDINAL_SUFFIX = '(?:st|nd|rd|th)'

/**
 * Returns the date in the given year. Without a year, returns the most recent such date, which can be today. Returns
 * undefined if the date does not exist.
 */
function findInYear(day: number, month: number, year: string | undefined, now: number) {
  const date = new Date(now)
  const thisYear = date.getUTCFullYear()
  date.setUTCFullYear(Number(year ?? thisYear), month - 1, day)
  if (month > 12 || date.getUTCMonth() !== month - 1) return undefined
  if (!year && date.getTime() > now) date.setUTCFullYear(thisYear - 1)
  return date.getTime()
}

const toMonth = (name = '') => MONTHS.indexOf(name.slice(0, 3).toLowerCase()) + 1

/** Returns the most recent date with this day of the month, which can be today. Skips months that are too short. */
function findInMonth(day: number, now: number): number | undefined {
  if (day < 1 || day > 31) return undefined
  for (let back = 0; ; back++) {
    const date = new Date(now)
    date.setUTCMonth(date.getUTCMonth() - back, day)
    if (date.getUTCDate() === day && date.getTime() <= now) return date.getTime()
  }
}

/** After "ngày" (day), the day comes before the month: "ngày 12/5" is 12 May. */
const VIETNAMESE_DAY = /^(?:ng|h)/i

/**
 * Matches the words after a number that is not a date, as in "ngày 3 ca" (three shifts a day) and "ngày 20 ngàn"
 * (20,000 a day).
 */
const UNIT = `(?:${createWordGroup('k|tr|triệu|củ|ngàn|nghìn|ng|đ|đô')}|đồng|ca|lần|bữa|cữ|viên|đêm|người|buổi|tiếng|cái|con|tô|ly|suất|cuốc)`

/** Matches days with a number, such as "25/12", "ngày 5" and "march 5". */
export const CALENDAR_DAY_PATTERNS: readonly DayPattern[] = [
  {
    // Matches "2/3" and "25/12/2026", but not "1/2 con gà" (half a chicken) and years before 1900.
    pattern:
      /(?:(?:ngày|ngay|hôm|hom|on)\s)?(?<![\d/])(\d{1,2})\/(\d{1,2})(?:\/((?:19|2[01])\d\d))?(?![\d/]|\s*(?:con|kg|k[íýiy]|cân|lạng|l[íi]t|oz|lbs?|doz\p{L}*|pints?|price|mm|inch)(?!\p{L}))/giu,
    toDate([written = '', first, second, year], now, isMonthFirst) {
      // Uses the order in which the app displays dates, unless the date exists only in the other order.
      const startsWithMonth =
        isMonthFirst && !VIETNAMESE_DAY.test(written) ? Number(first) <= 12 : Number(second) > 12
      const [day, month] = startsWithMonth ? [second, first] : [first, second]
      return findInYear(Number(day), Number(month), year, now)
    },
  },
  {
    pattern: createWordPattern(
      `(?:${createWordGroup('vào')} )?(?<!(?<!\\d)\\d |${createWordGroup('nửa|mỗi|hàng|hằng')} )${createWordGroup('ngày|hôm')} (\\d{1,2})` +
        `(?: ${createWordGroup('tháng')} (\\d{1,2}))?(?![.,/-]\\d| ?${UNIT}(?!\\p{L}))`,
    ),
    toDate: ([, day, month], now) =>
      month
        ? findInYear(Number(day), Number(month), undefined, now)
        : findInMonth(Number(day), now),
  },
  {
    pattern: createWordPattern(
      `on (?:the )?(\\d{1,2})${ORDINAL_SUFFIX}(?! (?:st|street|ave|avenue|floor|boat|birthday|\\p{L}+day)(?!\\p{L}))`,
    ),
    toDate: ([, day], now) => findInMonth(Number(day), now),
  },
  {
    pattern: createWordPattern(
      `(?:on )?(?:the )?(?<![.,-])(\\d{1,2})${ORDINAL_SUFFIX}?(?: of)? ${MONTH}`,
    ),
    toDate: ([, day, month], now) => findInYear(Number(day), toMonth(month), undefined, now),
  },
  {
    // Excludes "december 14 000" (money) and "may 2 áo" (sew two shirts).
    pattern: createWordPattern(
      `(?:on )?(?!may \\d+ \\p{L})${MONTH} (\\d{1,2})${ORDINAL_SUFFIX}?(?![.,]\\d| 000)`,
    ),
    toDate: ([, month, day], now) => findInYear(Number(day), toMonth(month), undefined, now),
  },
]
