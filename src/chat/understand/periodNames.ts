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

const YEAR = '(?:(?:nam|year) )?(?:19|20)\\d\\d'
const YEAR_OR_QUARTER = new RegExp(`^(?:${YEAR}|(?:quy|quarter |q) ?[1-4](?:[ /]${YEAR})?)$`)

/** "2025" and "quý 4" name a period that is not offered. Whoever has been asked for one has paid nothing. */
export const isOtherPeriod = (text: string) => YEAR_OR_QUARTER.test(withoutCourtesy(text))

/** "Since last week", "the day before yesterday" and "cuối tuần này" are other periods. */
const OTHER_BOUND =
  /\b(since|before|until|till?|to|than|after|vs|tu|truoc|den|toi|hon|voi|may|dau|cuoi) $/

/** The period that a wish names, "report this month", unless it compares several. */
export function findPeriod(wish: string) {
  const text = normalizeText(wish)
  const named = TIME_LIST_IN_CHAT.flatMap((period) => {
    // "All my expenses" still leaves open of when.
    if (period.key === 'all-the-time') return []
    const found = new RegExp(`\\b(?:${namesOf(period.key).join('|')})\\b`).exec(text)
    return found ? { period, before: text.slice(0, found.index) } : []
  })
  const [first] = named
  return first && named.length === 1 && !OTHER_BOUND.test(first.before) ? first.period : undefined
}
