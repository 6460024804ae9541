import { anyOf, type DayPattern, wordsOf } from './dayPattern.ts'

const MONTHS = ['jan', 'feb', 'mar', 'apr', 'may', 'jun', 'jul', 'aug', 'sep', 'oct', 'nov', 'dec']
const MONTH =
  '(jan(?:uary)?|feb(?:ruary)?|mar(?:ch)?|apr(?:il)?|may|june?|july?|aug(?:ust)?|sept?(?:ember)?|oct(?:ober)?|nov(?:ember)?|dec(?:ember)?)'
const TH = '(?:st|nd|rd|th)'

/** The last such day, today included, of a year unless one is said. */
function findInYear(day: number, month: number, year: string | undefined, now: number) {
  const date = new Date(now)
  const thisYear = date.getUTCFullYear()
  date.setUTCFullYear(Number(year ?? thisYear), month - 1, day)
  if (month > 12 || date.getUTCMonth() !== month - 1) return undefined
  if (!year && date.getTime() > now) date.setUTCFullYear(thisYear - 1)
  return date.getTime()
}

const toMonth = (name = '') => MONTHS.indexOf(name.slice(0, 3).toLowerCase()) + 1

/** The last such day of a month, today included: the 31st of a month that has one. */
function findInMonth(day: number, now: number): number | undefined {
  if (day < 1 || day > 31) return undefined
  for (let back = 0; ; back++) {
    const date = new Date(now)
    date.setUTCMonth(date.getUTCMonth() - back, day)
    if (date.getUTCDate() === day && date.getTime() <= now) return date.getTime()
  }
}

/** Who says "ngày 12/5" does not mean December. */
const NGAY = /^(?:ng|h)/i

/** "Ngày 3 ca" are three shifts a day, and "ngày 20 ngàn" is money. So is what follows "3 ngày". */
const COUNTED = `(?:${anyOf('k|tr|triệu|củ|ngàn|nghìn|ng|đ|đô')}|đồng|ca|lần|bữa|cữ|viên|đêm|người|buổi|tiếng|cái|con|tô|ly|suất|cuốc)`

/** Days that are named by their number. */
export const DAYS_OF_CALENDAR: readonly DayPattern[] = [
  {
    // "2/3", "25/12/2026", but "1/2 con gà" is half a chicken, and "1/1/1066" is on a map.
    words:
      /(?:(?:ngày|ngay|hôm|hom|on)\s)?(?<![\d/])(\d{1,2})\/(\d{1,2})(?:\/((?:19|2[01])\d\d))?(?![\d/]|\s*(?:con|kg|k[íýiy]|cân|lạng|l[íi]t|oz|lbs?|doz\p{L}*|pints?|price|mm|inch)(?!\p{L}))/giu,
    // In the order in which the app itself writes dates, unless only the reverse is one.
    toDate([written = '', first, second, year], now, isMonthFirst) {
      const isReverse =
        isMonthFirst && !NGAY.test(written) ? Number(first) <= 12 : Number(second) > 12
      const [day, month] = isReverse ? [second, first] : [first, second]
      return findInYear(Number(day), Number(month), year, now)
    },
  },
  {
    words: wordsOf(
      `(?:${anyOf('vào')} )?(?<!(?<!\\d)\\d |${anyOf('nửa|mỗi|hàng|hằng')} )${anyOf('ngày|hôm')} (\\d{1,2})` +
        `(?: ${anyOf('tháng')} (\\d{1,2}))?(?![.,/-]\\d| ?${COUNTED}(?!\\p{L}))`,
    ),
    toDate: ([, day, month], now) =>
      month
        ? findInYear(Number(day), Number(month), undefined, now)
        : findInMonth(Number(day), now),
  },
  {
    words: wordsOf(
      `on (?:the )?(\\d{1,2})${TH}(?! (?:st|street|ave|avenue|floor|boat|birthday|\\p{L}+day)(?!\\p{L}))`,
    ),
    toDate: ([, day], now) => findInMonth(Number(day), now),
  },
  {
    words: wordsOf(`(?:on )?(?:the )?(?<![.,-])(\\d{1,2})${TH}?(?: of)? ${MONTH}`),
    toDate: ([, day, month], now) => findInYear(Number(day), toMonth(month), undefined, now),
  },
  {
    // "December 14 000" is money, and "may 2 áo" are two shirts from the tailor.
    words: wordsOf(`(?:on )?(?!may \\d+ \\p{L})${MONTH} (\\d{1,2})${TH}?(?![.,]\\d| 000)`),
    toDate: ([, month, day], now) => findInYear(Number(day), toMonth(month), undefined, now),
  },
]
