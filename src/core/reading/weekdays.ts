import { anyOf, DAY, type DayPattern, MORNING, SANG, wordsOf } from './dayPattern.ts'
import { normalizeText } from './normalizeText.ts'

const WEEKDAYS = [
  ['sunday', 'chu nhat', 'cn'],
  ['monday', 'mon', '2', 'hai'],
  ['tuesday', 'tue', 'tues', '3', 'ba'],
  ['wednesday', 'wed', '4', 'tu'],
  ['thursday', 'thu', 'thur', 'thurs', '5', 'nam'],
  ['friday', 'fri', '6', 'sau'],
  ['saturday', 'sat', '7', 'bay'],
]

/** Returns the most recent date with this weekday, which can be today. */
function findLast(name: string, now: number): number {
  const weekday = WEEKDAYS.findIndex((names) => names.includes(normalizeText(name)))
  return now - ((new Date(now).getUTCDay() - weekday + 7) % 7) * DAY
}

/** Returns the date of this weekday in the previous week. Weeks begin on Monday. */
function findInLastWeek(name: string, now: number): number {
  const sinceMonday = (new Date(now).getUTCDay() + 6) % 7
  return findLast(name, now - (sinceMonday + 1) * DAY)
}

const toDate: DayPattern['toDate'] = ([, name = '', isLastWeek], now) =>
  isLastWeek ? findInLastWeek(name, now) : findLast(name, now)

const FULL = 'sunday|monday|tuesday|wednesday|thursday|friday|saturday'
/** Short names of weekdays. "Sun" is not included, because it can have another meaning, as in "on sun cream 12". */
const SHORT = 'mon|tues?|wed|thu(?:rs?)?|fri|sat(?! nav)'
/** After one of these words, a weekday is part of a name, as in "Black Friday" and "Ruby Tuesday". */
const NAME_BEFORE = 'black|pink|cyber|good|giving|ruby|taco|super|happy|tgi|the|a|my'
/** Before one of these words, a weekday is part of a name, as in "Sunday roast". */
const NAME_AFTER = 'is|roast|times|offering|special|premium|league|school'

const OF_LAST_WEEK = ' last week'
const LAST_WEEK_VIETNAMESE = ` ${anyOf('tuần')} ${anyOf('trước|rồi|qua')}`
const JUST_PAST = ` ${anyOf('vừa')} ${anyOf('rồi|qua')}`

/**
 * A weekday must be at the start of a text, after an amount or after one of these words. Elsewhere, "thứ 2" can mean
 * "second" instead of "Monday", as in "con thứ 2" (second child).
 */
const BEFORE_WEEKDAY = `(?<=^\\s*|[,.;:!(]\\s*|\\d\\p{L}{0,4} |${anyOf('vào|hôm|bữa|nay|sáng|trưa|chiều|tối|đêm')} )`
/**
 * Matches "thứ", the first word of a weekday's name. Without its accent, it can also mean "collect", so a word such
 * as "hôm" (day) must come before it.
 */
const WEEKDAY_PREFIX = `(?:thứ|(?<=${anyOf('hôm|bữa|nay|sáng|trưa|chiều|tối|đêm')} )thu)`
const DAY_PREFIX = `(?:${anyOf('vào')} )?(?:${SANG})?(?:${anyOf('hôm|bữa')} )?`

export const DAYS_OF_WEEK: readonly DayPattern[] = [
  {
    words: wordsOf(`last (${FULL}|${SHORT})${MORNING}`),
    toDate: ([, name = ''], now) => findLast(name, now - DAY),
  },
  { words: wordsOf(`on (${FULL}|${SHORT})${MORNING}(${OF_LAST_WEEK})?`), toDate },
  // Without "on", a weekday must be at the start or the end of the text, or next to the amount. This excludes names
  // such as "the thursday club".
  {
    words: wordsOf(`(?<=^\\s*|\\d\\S*\\s)(${FULL})${MORNING}(?!['’]| (?:${NAME_AFTER}))`),
    toDate,
  },
  {
    words: wordsOf(
      `(?<!(?<!\\p{L})(?:${NAME_BEFORE}) )(${FULL})${MORNING}(?=\\s*(?:$|[,.;:!]|[^\\p{L}\\s]*\\d))`,
    ),
    toDate,
  },
  {
    words: wordsOf(
      `${DAY_PREFIX}${BEFORE_WEEKDAY}${WEEKDAY_PREFIX} ([2-7]|${anyOf('hai|ba|tư|năm|sáu|bảy')})(?:(${LAST_WEEK_VIETNAMESE})|${JUST_PAST})?`,
    ),
    toDate,
  },
  {
    words: wordsOf(
      `${DAY_PREFIX}(${anyOf('chủ nhật')}|cn)(?:(${LAST_WEEK_VIETNAMESE})|${JUST_PAST})?`,
    ),
    toDate,
  },
]
