import { DAYS_OF_CALENDAR } from './calendarDays.ts'
import { anyOf } from './dayPattern.ts'
import { PAST_DAYS } from './pastDays.ts'
import { DAYS_OF_WEEK } from './weekdays.ts'

/** Said before a day, they make it one to come or one that something is named after: "rent due on the 1st". */
const NOT_YET = new RegExp(
  `(?<!\\p{L})(?:due|payable|by|before|until|till?|for|from|since|next|every|each|always|delivery|size|installment|` +
    `${anyOf('đến|tới|hạn|trước|cho|từ|mỗi|hẹn|kỳ|số|địa chỉ|quà|hoa|lễ|biếu|mừng|sinh nhật')}) $`,
  'iu',
)
/** What is paid for in advance, on whatever day it will be. */
const PLANS = new RegExp(
  `(?<!\\p{L})(?:tickets?|book(?:ed|ing)|deposit|appointment|wedding|${anyOf('vé|cọc|đặt|hẹn|trả góp')})(?!\\p{L})`,
  'iu',
)
/** Said behind a day: "thứ 7 tới", "ngày 15 hằng tháng" */
const TO_COME = new RegExp(`^ (?:next|${anyOf('tới|sau|hàng|hằng')})(?!\\p{L})`, 'iu')

/** "1/2 chicken", "open 24/7" */
const NO_DAYS = /^(24\/7|1\/[234]|2\/3|3\/4)$/
/** "Ngày 8/3" is a day, but "8/3" the name of a holiday. */
const HOLIDAYS = /^(8\/3|20\/1[01]|30\/4|1\/[56]|2\/9)$/

const VIETNAMESE = /[ăâđêôơưạ-ỹ]/i

interface DateInText {
  /** The words that tell it. */
  written: string
  /** The same time of that day. */
  date: number
}

const isName = (written: string, isMonthFirst: boolean) =>
  NO_DAYS.test(written) || (!isMonthFirst && HOLIDAYS.test(written))

/** "Rent due on the 1st" tells nothing of when it was paid. */
function isOfPayment(text: string, written: string, at: number): boolean {
  const before = text.slice(0, at)
  const isAhead = NOT_YET.test(before) || TO_COME.test(text.slice(at + written.length))
  return !isAhead && !PLANS.test(before)
}

/**
 * The day on which, by a text, something was paid. Of a weekday or a date the last one is meant: nobody has
 * paid on a day that lies ahead. Times are what the writer's clock shows, in milliseconds as if it stood in
 * Greenwich. The language is that of the app, in which the writer reads dates.
 */
export function findDate(text: string, now: number, language?: string): DateInText | undefined {
  const isMonthFirst = language === 'en' && !VIETNAMESE.test(text)
  for (const pattern of [...PAST_DAYS, ...DAYS_OF_CALENDAR, ...DAYS_OF_WEEK]) {
    for (const found of text.matchAll(pattern.words)) {
      const [written] = found
      const date = pattern.toDate(found, now, isMonthFirst)
      const isMeant =
        PAST_DAYS.includes(pattern) ||
        (isOfPayment(text, written, found.index) && !isName(written, isMonthFirst))
      if (date !== undefined && isMeant) return { written, date }
    }
  }
  return undefined
}
