import { type PeriodKey, TIME_LIST_IN_CHAT } from '@/core/constants/dateRanges'
import { SUPPORTED_LANGUAGE } from '@/core/constants/languages'
import { normalizeText } from '@/core/reading/normalizeText'
import TranslateService from '@/core/translation/TranslateService'
import { withoutCourtesy } from './withoutCourtesy'

/** What people also call a period, without marks. */
const OTHER_NAMES: Partial<Record<PeriodKey, readonly string[]>> = {
  'last-week': ['tuan roi', 'tuan qua', 'tuan vua roi', 'tuan vua qua'],
  'last-7-days': ['past week', 'past 7 days', '7 ngay qua', '7 ngay vua qua'],
  'last-month': ['thang roi', 'thang qua', 'thang vua roi', 'thang vua qua'],
  'last-30-days': ['past month', 'past 30 days', '30 ngay qua', '30 ngay vua qua'],
  'last-year': ['nam ngoai', 'nam roi'],
  'all-the-time': ['all', 'all time', 'all of it', 'everything', 'toan bo'],
}

const namesOf = (key: PeriodKey): readonly string[] => [
  ...SUPPORTED_LANGUAGE.map((lng) => normalizeText(TranslateService.translate(key, { lng }))),
  ...(OTHER_NAMES[key] ?? []),
]

/**
 * "Tháng này", "for this month, please": whoever says nothing but a period means what the card of periods
 * sends as "this-month". Any other text stays.
 */
export function toPeriodName(text: string): string {
  const name = withoutCourtesy(text)
  return TIME_LIST_IN_CHAT.find(({ key }) => namesOf(key).includes(name))?.key ?? text
}

/** "Since last week" and "the day before yesterday" are other periods. */
const OTHER_BOUND = '(?<!\\b(?:since|before|until|than|after|with|tu|truoc|den|toi|hon|voi) )'

/** The period that a wish names, "report this month", unless it compares several. */
export function findPeriod(wish: string) {
  const text = normalizeText(wish)
  const [period, another] = TIME_LIST_IN_CHAT.filter(
    ({ key }) =>
      // "All my expenses" still leaves open of when.
      key !== 'all-the-time' &&
      new RegExp(`${OTHER_BOUND}\\b(?:${namesOf(key).join('|')})\\b(?! (?:nua|of)\\b)`).test(text),
  )
  return another ? undefined : period
}
