import { anyOf, DAY, type DayPattern, MORNING, SANG, wordsOf } from './dayPattern.ts'
import { normalizeText } from './normalizeText.ts'

const NUMBERS = [
  ['a', 'one', 'mot'],
  ['two', 'a couple of', 'hai'],
  ['three', 'ba'],
  ['four', 'bon'],
]
const NUMBER = `(\\d{1,2}|a couple of|a|one|two|three|four|${anyOf('một|hai|ba|bốn')})`
const UNIT = `(${anyOf('ngày|hôm|bữa|tuần')})`

/**
 * Before one of these words, "qua" means "to" or "by" and not "yesterday", as in "sáng qua nhà bạn" (to a friend's
 * house in the morning).
 */
const PLACE = anyOf(
  'nhà|bên|chỗ|phà|đò|cầu|sông|trạm|chợ|quán|tiệm|trường|lớp|viện|công ty|cty|văn phòng|cơ quan|siêu thị|quận|grab|shopee|app|mạng|momo|thẻ|zalo',
)
/** Matches "qua", which is short for "hôm qua" (yesterday). */
const YESTERDAY = `${anyOf('qua')}(?! ${PLACE}(?!\\p{L}))`

const readNumber = (text = '') =>
  Number(text) || NUMBERS.findIndex((words) => words.includes(normalizeText(text))) + 1

const toDate: DayPattern['toDate'] = ([, number, unit = ''], now) =>
  now - readNumber(number) * (/^(week|tu)/i.test(unit) ? 7 : 1) * DAY

const daysAgo = (days: number, ...words: string[]): DayPattern => ({
  words: wordsOf(...words),
  toDate: (_, now) => now - days * DAY,
})

/** Patterns for days relative to today, such as "yesterday" and "3 ngày trước" (3 days ago). */
export const PAST_DAYS: readonly DayPattern[] = [
  daysAgo(2, `(?:${SANG})?${anyOf('hôm kia|bữa kia')}`, '(?:the )?day before yesterday'),
  daysAgo(
    1,
    `(?:${SANG})?${anyOf('hôm qua|bữa qua')}`,
    `${SANG}${YESTERDAY}`,
    // In "ăn trưa qua 45k" (lunch yesterday), the meal stays in the description.
    `(?<=${anyOf('ăn|cơm')} ${anyOf('sáng|trưa|chiều|tối')} )${YESTERDAY}`,
    `yesterday${MORNING}`,
    'last night',
  ),
  { words: wordsOf(`${NUMBER} (days?|weeks?) ago`), toDate },
  // Excludes "3 ngày trước Tết" (3 days before Tết) and "thứ hai tuần trước" (Monday of last week).
  {
    words: wordsOf(
      `(?:${anyOf('cách đây')} )?(?<!${anyOf('thứ')} )${NUMBER} ${UNIT} ${anyOf('trước')}(?! ${anyOf('tết|lễ|khi|đám|cưới|sinh nhật|hạn')})`,
    ),
    toDate,
  },
  { words: wordsOf(`${anyOf('cách đây')} ${NUMBER} ${UNIT}`), toDate },
  daysAgo(0, anyOf('hôm nay'), 'today'),
]
