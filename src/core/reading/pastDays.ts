import { anyOf, DAY, type DayPattern, MORNING, SANG, wordsOf } from './dayPattern.ts'
import { normalizeText } from './normalizeText.ts'

const NUMBERS = [
  ['a', 'one', 'mot'],
  ['two', 'a couple of', 'hai'],
  ['three', 'ba'],
  ['four', 'bon'],
]
const NUMBER = `(\\d{1,2}|a couple of|a|one|two|three|four|${anyOf('một|hai|ba|bốn')})`
const NGAY = `(${anyOf('ngày|hôm|bữa|tuần')})`

/** "Sáng qua nhà bạn" goes there, and "ăn trưa qua app" comes from it. */
const WAY = anyOf(
  'nhà|bên|chỗ|phà|đò|cầu|sông|trạm|chợ|quán|tiệm|trường|lớp|viện|công ty|cty|văn phòng|cơ quan|siêu thị|quận|grab|shopee|app|mạng|momo|thẻ|zalo',
)
const QUA = `${anyOf('qua')}(?! ${WAY}(?!\\p{L}))`

const readNumber = (said = '') =>
  Number(said) || NUMBERS.findIndex((words) => words.includes(normalizeText(said))) + 1

const toDate: DayPattern['toDate'] = ([, number, unit = ''], now) =>
  now - readNumber(number) * (/^(week|tu)/i.test(unit) ? 7 : 1) * DAY

const daysAgo = (days: number, ...words: string[]): DayPattern => ({
  words: wordsOf(...words),
  toDate: (_, now) => now - days * DAY,
})

/** Days that are named by how long ago they were. */
export const PAST_DAYS: readonly DayPattern[] = [
  daysAgo(2, `(?:${SANG})?${anyOf('hôm kia|bữa kia')}`, '(?:the )?day before yesterday'),
  daysAgo(
    1,
    `(?:${SANG})?${anyOf('hôm qua|bữa qua')}`,
    `${SANG}${QUA}`,
    // "Ăn trưa qua 45k" keeps the meal in its note.
    `(?<=${anyOf('ăn|cơm')} ${anyOf('sáng|trưa|chiều|tối')} )${QUA}`,
    `yesterday${MORNING}`,
    'last night',
  ),
  { words: wordsOf(`${NUMBER} (days?|weeks?) ago`), toDate },
  // "3 ngày trước Tết" is a time before something else, and "thứ hai tuần trước" a Monday.
  {
    words: wordsOf(
      `(?:${anyOf('cách đây')} )?(?<!${anyOf('thứ')} )${NUMBER} ${NGAY} ${anyOf('trước')}(?! ${anyOf('tết|lễ|khi|đám|cưới|sinh nhật|hạn')})`,
    ),
    toDate,
  },
  { words: wordsOf(`${anyOf('cách đây')} ${NUMBER} ${NGAY}`), toDate },
  daysAgo(0, anyOf('hôm nay'), 'today'),
]
