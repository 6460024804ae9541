import { CALENDAR_DAY_PATTERNS } from './calendarDayPatterns.ts'
import { createWordGroup } from './dayPattern.ts'
import { RELATIVE_DAY_PATTERNS } from './relativeDayPatterns.ts'
import { WEEKDAY_PATTERNS } from './weekdayPatterns.ts'

/**
 * After these words, a day is not the date of the payment, as in "rent due on the 1st" and "quà 8/3" (a present for 8
 * March).
 */
const WORDS_BEFORE_OTHER_DAYS = new RegExp(
  `(?<!\\p{L})(?:due|payable|by|before|until|till?|for|from|since|next|every|each|always|delivery|size|installment|` +
    `${createWordGroup('đến|tới|hạn|trước|cho|từ|mỗi|hẹn|kỳ|số|địa chỉ|quà|hoa|lễ|biếu|mừng|sinh nhật')}) $`,
  'iu',
)
/**
 * Things that people pay for in advance. In "tickets to the match on saturday 45", Saturday is the day of the match
 * and not of the payment.
 */
const PREPAID = new RegExp(
  `(?<!\\p{L})(?:tickets?|book(?:ed|ing)|deposit|appointment|wedding|${createWordGroup('vé|cọc|đặt|hẹn|trả góp')})(?!\\p{L})`,
  'iu',
)
/**
 * Before these words, a day is not the date of the payment, as in "thứ 7 tới" (next Saturday) and "ngày 15 hằng
 * tháng" (the 15th of every month).
 */
const WORDS_AFTER_OTHER_DAYS = new RegExp(
  `^ (?:next|${createWordGroup('tới|sau|hàng|hằng')})(?!\\p{L})`,
  'iu',
)

/** Matches expressions that only look like dates, as in "1/2 chicken" and "open 24/7". */
const NOT_A_DATE = /^(24\/7|1\/[234]|2\/3|3\/4)$/
/** Matches dates that are also names of Vietnamese holidays. After "ngày" (day), "8/3" is a date. */
const HOLIDAYS = /^(8\/3|20\/1[01]|30\/4|1\/[56]|2\/9)$/

const VIETNAMESE = /[ăâđêôơưạ-ỹ]/i

interface DateInText {
  /** The words of the text that name the day. */
  written: string
  /** The time of `now` on that day, as a timestamp. */
  date: number
}

const isOtherExpression = (written: string, isMonthFirst: boolean) =>
  NOT_A_DATE.test(written) || (!isMonthFirst && HOLIDAYS.test(written))

/** Whether a day is the date of the payment. In "rent due on the 1st", it is not. */
function isPaymentDate(text: string, written: string, at: number): boolean {
  const before = text.slice(0, at)
  const after = text.slice(at + written.length)
  const isOtherDay = WORDS_BEFORE_OTHER_DAYS.test(before) || WORDS_AFTER_OTHER_DAYS.test(after)
  return !isOtherDay && !PREPAID.test(before)
}

/**
 * Finds the date of a payment in a text. Weekdays and dates are in the past: "on monday" means last Monday. `now` is
 * the user's local time, stored as if it were UTC. The app's `language` determines whether the day or the month comes
 * first.
 */
export function findDate(text: string, now: number, language?: string): DateInText | undefined {
  const isMonthFirst = language === 'en' && !VIETNAMESE.test(text)
  for (const pattern of [...RELATIVE_DAY_PATTERNS, ...CALENDAR_DAY_PATTERNS, ...WEEKDAY_PATTERNS]) {
    for (const match of text.matchAll(pattern.pattern)) {
      const [written] = match
      const date = pattern.toDate(match, now, isMonthFirst)
      const isValid =
        RELATIVE_DAY_PATTERNS.includes(pattern) ||
        (isPaymentDate(text, written, match.index) && !isOtherExpression(written, isMonthFirst))
      if (date !== undefined && isValid) return { written, date }
    }
  }
  return undefined
}
