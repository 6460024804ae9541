import { DAYS_OF_CALENDAR } from './calendarDays.ts'
import { anyOf } from './dayPattern.ts'
import { PAST_DAYS } from './pastDays.ts'
import { DAYS_OF_WEEK } from './weekdays.ts'

/** Words before a day on which nothing was paid: "rent due on the 1st", "quà 8/3" (a present for a holiday). */
const WORDS_BEFORE_OTHER_DAYS = new RegExp(
  `(?<!\\p{L})(?:due|payable|by|before|until|till?|for|from|since|next|every|each|always|delivery|size|installment|` +
    `${anyOf('đến|tới|hạn|trước|cho|từ|mỗi|hẹn|kỳ|số|địa chỉ|quà|hoa|lễ|biếu|mừng|sinh nhật')}) $`,
  'iu',
)
/** Things that are paid in advance. The day in "tickets to the match on saturday 45" is that of the match. */
const PREPAID = new RegExp(
  `(?<!\\p{L})(?:tickets?|book(?:ed|ing)|deposit|appointment|wedding|${anyOf('vé|cọc|đặt|hẹn|trả góp')})(?!\\p{L})`,
  'iu',
)
/** Words after a day on which nothing was paid: "thứ 7 tới" (next Saturday), "ngày 15 hằng tháng" (every 15th). */
const WORDS_AFTER_OTHER_DAYS = new RegExp(
  `^ (?:next|${anyOf('tới|sau|hàng|hằng')})(?!\\p{L})`,
  'iu',
)

/** Matches fractions and "24/7": "1/2 chicken", "open 24/7". */
const NOT_A_DATE = /^(24\/7|1\/[234]|2\/3|3\/4)$/
/** Matches dates that are names of holidays in Vietnam. With "ngày" before it, "8/3" is a date. */
const HOLIDAYS = /^(8\/3|20\/1[01]|30\/4|1\/[56]|2\/9)$/

const VIETNAMESE = /[ăâđêôơưạ-ỹ]/i

interface DateInText {
  /** The words for the day, as written in the text. */
  written: string
  /** The timestamp of `now`, moved to that day. */
  date: number
}

const isOtherExpression = (written: string, isMonthFirst: boolean) =>
  NOT_A_DATE.test(written) || (!isMonthFirst && HOLIDAYS.test(written))

/** Whether a day is when something was paid. In "rent due on the 1st", it is not. */
function isPaymentDate(text: string, written: string, at: number): boolean {
  const before = text.slice(0, at)
  const after = text.slice(at + written.length)
  const isOtherDay = WORDS_BEFORE_OTHER_DAYS.test(before) || WORDS_AFTER_OTHER_DAYS.test(after)
  return !isOtherDay && !PREPAID.test(before)
}

/**
 * Returns the day on which something was paid, or undefined if the text contains none. Weekdays and dates are in the
 * past: "on monday" is the last Monday. `now` is the user's local time, as a timestamp of the same time in UTC. The
 * app's `language` determines the order of day and month.
 */
export function findDate(text: string, now: number, language?: string): DateInText | undefined {
  const isMonthFirst = language === 'en' && !VIETNAMESE.test(text)
  for (const pattern of [...PAST_DAYS, ...DAYS_OF_CALENDAR, ...DAYS_OF_WEEK]) {
    for (const match of text.matchAll(pattern.words)) {
      const [written] = match
      const date = pattern.toDate(match, now, isMonthFirst)
      const isValid =
        PAST_DAYS.includes(pattern) ||
        (isPaymentDate(text, written, match.index) && !isOtherExpression(written, isMonthFirst))
      if (date !== undefined && isValid) return { written, date }
    }
  }
  return undefined
}
