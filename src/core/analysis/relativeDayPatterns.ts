import {
  createWordGroup,
  createWordPattern,
  type DayPattern,
  ENGLISH_TIME_OF_DAY,
  MS_PER_DAY,
  VIETNAMESE_TIME_OF_DAY,
} from './dayPattern.ts'
import { normalizeText } from './normalizeText.ts'

const NUMBERS = [
  ['a', 'one', 'mot'],
  ['two', 'a couple of', 'hai'],
  ['three', 'ba'],
  ['four', 'bon'],
]
const NUMBER = `(\\d{1,2}|a couple of|a|one|two|three|four|${createWordGroup('một|hai|ba|bốn')})`
const UNIT = `(${createWordGroup('ngày|hôm|bữa|tuần')})`

/**
 * Before one of these words, "qua" means "to" or "by" and not "yesterday", as in "sáng qua nhà bạn" (to a friend's
 * house in the morning).
 */
const PLACE = createWordGroup(
  'nhà|bên|chỗ|phà|đò|cầu|sông|trạm|chợ|quán|tiệm|trường|lớp|viện|công ty|cty|văn phòng|cơ quan|siêu thị|quận|grab|shopee|app|mạng|momo|thẻ|zalo',
)
/** Matches "qua", which is short for "hôm qua" (yesterday). */
const YESTERDAY = `${createWordGroup('qua')}(?! ${PLACE}(?!\\p{L}))`

const readNumber = (text = '') =>
  Number(text) || NUMBERS.findIndex((words) => words.includes(normalizeText(text))) + 1

const toDate: DayPattern['toDate'] = ([, number, unit = ''], now) =>
  now - readNumber(number) * (/^(week|tu)/i.test(unit) ? 7 : 1) * MS_PER_DAY

const daysAgo = (days: number, ...words: string[]): DayPattern => ({
  pattern: createWordPattern(...words),
  toDate: (_, now) => now - days * MS_PER_DAY,
})

/** Patterns for days relative to today, such as "yesterday" and "3 ngày trước" (3 days ago). */
export const RELATIVE_DAY_PATTERNS: readonly DayPattern[] = [
  daysAgo(
    2,
    `(?:${VIETNAMESE_TIME_OF_DAY})?${createWordGroup('hôm kia|bữa kia')}`,
    '(?:the )?day before yesterday',
  ),
  daysAgo(
    1,
    `(?:${VIETNAMESE_TIME_OF_DAY})?${createWordGroup('hôm qua|bữa qua|hqua')}`,
    `${VIETNAMESE_TIME_OF_DAY}${YESTERDAY}`,
    // In "ăn trưa qua 45k" (lunch yesterday), the meal stays in the description.
    `(?<=${createWordGroup('ăn|cơm')} ${createWordGroup('sáng|trưa|chiều|tối')} )${YESTERDAY}`,
    `yesterday${ENGLISH_TIME_OF_DAY}`,
    'last (?:night|nite)',
  ),
  { pattern: createWordPattern(`${NUMBER} (days?|weeks?) ago`), toDate },
  // Excludes "3 ngày trước Tết" (3 days before Tết) and "thứ hai tuần trước" (Monday of last week).
  {
    pattern: createWordPattern(
      `(?:${createWordGroup('cách đây')} )?(?<!${createWordGroup('thứ')} )${NUMBER} ${UNIT} ${createWordGroup('trước')}(?! ${createWordGroup('tết|lễ|khi|đám|cưới|sinh nhật|hạn')})`,
    ),
    toDate,
  },
  { pattern: createWordPattern(`${createWordGroup('cách đây')} ${NUMBER} ${UNIT}`), toDate },
  daysAgo(0, createWordGroup('hôm nay|hnay'), 'today'),
]
