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

/** The last such day, today included. */
function findLast(name: string, now: number): number {
  const weekday = WEEKDAYS.findIndex((names) => names.includes(normalizeText(name)))
  return now - ((new Date(now).getUTCDay() - weekday + 7) % 7) * DAY
}

/** The last one before this week, which begins on Monday. */
function findInLastWeek(name: string, now: number): number {
  const sinceMonday = (new Date(now).getUTCDay() + 6) % 7
  return findLast(name, now - (sinceMonday + 1) * DAY)
}

const toDate: DayPattern['toDate'] = ([, name = '', isLastWeek], now) =>
  isLastWeek ? findInLastWeek(name, now) : findLast(name, now)

const FULL = 'sunday|monday|tuesday|wednesday|thursday|friday|saturday'
/** "On sun cream 12" was not spent on Sunday. */
const SHORT = 'mon|tues?|wed|thu(?:rs?)?|fri|sat(?! nav)'
/** "Black Friday", "Ruby Tuesday" */
const NICKNAMES = 'black|pink|cyber|good|giving|ruby|taco|super|happy|tgi|the|a|my'
const NAMED_AFTER = 'is|roast|times|offering|special|premium|league|school'

const OF_LAST_WEEK = ' last week'
const TUAN_TRUOC = ` ${anyOf('tuần')} ${anyOf('trước|rồi|qua')}`
const VUA_ROI = ` ${anyOf('vừa')} ${anyOf('rồi|qua')}`

/** "Con thứ 2" is a second child: the day stands behind these, first, or behind an amount. */
const PLACE = `(?<=^\\s*|[,.;:!(]\\s*|\\d\\p{L}{0,4} |${anyOf('vào|hôm|bữa|nay|sáng|trưa|chiều|tối|đêm')} )`
/** Without its mark "thứ" is also "thu", to collect. */
const THU = `(?:thứ|(?<=${anyOf('hôm|bữa|nay|sáng|trưa|chiều|tối|đêm')} )thu)`
const HOM = `(?:${anyOf('vào')} )?(?:${SANG})?(?:${anyOf('hôm|bữa')} )?`

export const DAYS_OF_WEEK: readonly DayPattern[] = [
  {
    words: wordsOf(`last (${FULL}|${SHORT})${MORNING}`),
    toDate: ([, name = ''], now) => findLast(name, now - DAY),
  },
  { words: wordsOf(`on (${FULL}|${SHORT})${MORNING}(${OF_LAST_WEEK})?`), toDate },
  // Alone it stands first, last, or beside the amount: "the thursday club" meets on any of them.
  {
    words: wordsOf(`(?<=^\\s*|\\d\\S*\\s)(${FULL})${MORNING}(?!['’]| (?:${NAMED_AFTER}))`),
    toDate,
  },
  {
    words: wordsOf(
      `(?<!(?<!\\p{L})(?:${NICKNAMES}) )(${FULL})${MORNING}(?=\\s*(?:$|[,.;:!]|[^\\p{L}\\s]*\\d))`,
    ),
    toDate,
  },
  {
    words: wordsOf(
      `${HOM}${PLACE}${THU} ([2-7]|${anyOf('hai|ba|tư|năm|sáu|bảy')})(?:(${TUAN_TRUOC})|${VUA_ROI})?`,
    ),
    toDate,
  },
  {
    words: wordsOf(`${HOM}(${anyOf('chủ nhật')}|cn)(?:(${TUAN_TRUOC})|${VUA_ROI})?`),
    toDate,
  },
]
