import {
  createWordGroup,
  createWordPattern,
  type DayPattern,
  ENGLISH_TIME_OF_DAY,
  MS_PER_DAY,
  VIETNAMESE_TIME_OF_DAY,
} from './dayPattern.ts'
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
  return now - ((new Date(now).getUTCDay() - weekday + 7) % 7) * MS_PER_DAY
}

/** Returns the date of this weekday in the previous week. Weeks begin on Monday. */
function findInLastWeek(name: string, now: number): number {
  const sinceMonday = (new Date(now).getUTCDay() + 6) % 7
  return findLast(name, now - (sinceMonday + 1) * MS_PER_DAY)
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
const LAST_WEEK_VIETNAMESE = ` ${createWordGroup('tuần')} ${createWordGroup('trước|rồi|qua')}`
const JUST_PAST = ` ${createWordGroup('vừa')} ${createWordGroup('rồi|qua')}`

/**
 * A weekday must be at the start of a text, after an amount or after one of these words. Elsewhere, "thứ 2" can mean
 * "second" instead of "Monday", as in "con thứ 2" (second child).
 */
const BEFORE_WEEKDAY = `(?<=^\\s*|[,.;:!(]\\s*|\\d\\p{L}{0,4} |${createWordGroup('vào|hôm|bữa|nay|sáng|trưa|chiều|tối|đêm')} )`
/**
 * Matches "thứ", the first word of a weekday's name. Without its accent, it can also mean "collect", so a word such
 * as "hôm" (day) must come before it.
 */
const WEEKDAY_PREFIX = `(?:thứ|(?<=${createWordGroup('hôm|bữa|nay|sáng|trưa|chiều|tối|đêm')} )thu)`
const DAY_PREFIX = `(?:${createWordGroup('vào')} )?(?:${VIETNAMESE_TIME_OF_DAY})?(?:${createWordGroup('hôm|bữa')} )?`

export const WEEKDAY_PATTERNS: readonly DayPattern[] = [
  {
    pattern: createWordPattern(`last (${FULL}|${SHORT})${ENGLISH_TIME_OF_DAY}`),
    toDate: ([, name = ''], now) => findLast(name, now - MS_PER_DAY),
  },
  {
    pattern: createWordPattern(`on (${FULL}|${SHORT})${ENGLISH_TIME_OF_DAY}(${OF_LAST_WEEK})?`),
    toDate,
  },
  // Without "on", a weekday must be at the start or the end of the text, or next to the amount. This excludes names
  // such as "the thursday club".
  {
    pattern: createWordPattern(
      `(?<=^\\s*|\\d\\S*\\s)(${FULL})${ENGLISH_TIME_OF_DAY}(?!['’]| (?:${NAME_AFTER}))`,
    ),
    toDate,
  },
  {
    pattern: createWordPattern(
      `(?<!(?<!\\p{L})(?:${NAME_BEFORE}) )(${FULL})${ENGLISH_TIME_OF_DAY}(?=\\s*(?:$|[,.;:!]|[^\\p{L}\\s]*\\d))`,
    ),
    toDate,
  },
  {
    pattern: createWordPattern(
      `${DAY_PREFIX}${BEFORE_WEEKDAY}${WEEKDAY_PREFIX} ([2-7]|${createWordGroup('hai|ba|tư|năm|sáu|bảy')})(?:(${LAST_WEEK_VIETNAMESE})|${JUST_PAST})?`,
    ),
    toDate,
  },
  {
    pattern: createWordPattern(
      `${DAY_PREFIX}(${createWordGroup('chủ nhật')}|cn)(?:(${LAST_WEEK_VIETNAMESE})|${JUST_PAST})?`,
    ),
    toDate,
  },
]
