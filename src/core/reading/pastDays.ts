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
  daysAgo(2, anyOf('hôm kia|bữa kia'), '(?:the )?day before yesterday'),
  daysAgo(
    1,
    `(?:${SANG})?${anyOf('hôm qua|bữa qua')}`,
    anyOf('tối qua|đêm qua'),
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
