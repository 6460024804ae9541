import { normalizeText } from '@/core/analysis/normalizeText'
import { type PeriodKey, TIME_LIST_IN_CHAT } from '@/core/constants/dateRanges'
import { SUPPORTED_LANGUAGE } from '@/core/constants/languages'
import TranslateService from '@/core/translation/TranslateService'
import { removeFillerWords } from './removeFillerWords'

/** Alternative names of periods, written without accents. */
const OTHER_NAMES: Partial<Record<PeriodKey, readonly string[]>> = {
  yesterday: ['hqua'],
  today: ['hnay'],
  'last-week': ['tuan roi', 'tuan qua', 'tuan vua roi', 'tuan vua qua'],
  'last-7-days': ['past week', 'past 7 days', '7 ngay qua', '7 ngay vua qua'],
  'last-month': ['thang roi', 'thang qua', 'thang vua roi', 'thang vua qua'],
  'last-30-days': ['past month', 'past 30 days', '30 ngay qua', '30 ngay vua qua'],
  'last-year': ['nam ngoai', 'nam roi'],
  'all-the-time': ['all', 'all time', 'all of it', 'everything', 'toan bo'],
}

const getNames = (key: PeriodKey): readonly string[] => [
  ...SUPPORTED_LANGUAGE.map((lng) => normalizeText(TranslateService.translate(key, { lng }))),
  ...(OTHER_NAMES[key] ?? []),
]

/**
 * If a text only names a period, such as "for this month, please", returns the key of the period: "this-month".
 * Returns all other texts unchanged.
 */
export function convertToPeriodKey(text: string): string {
  const name = removeFillerWords(text)
  return TIME_LIST_IN_CHAT.find(({ key }) => getNames(key).includes(name))?.key ?? text
}

const YEAR = '(?:(?:nam|year) )?(?:19|20)\\d\\d'
const YEAR_OR_QUARTER = new RegExp(`^(?:${YEAR}|(?:quy|quarter |q) ?[1-4](?:[ /]${YEAR})?)$`)

/**
 * Whether a text only names a year or a quarter, such as "2025" or "quý 4" (fourth quarter). Users cannot select
 * these periods.
 */
export const isUnsupportedPeriod = (text: string) => YEAR_OR_QUARTER.test(removeFillerWords(text))

/**
 * Matches words that change the meaning of a period after them, as in "since last week" and "cuối tuần này" (the end
 * of this week).
 */
const MODIFIER =
  /\b(since|before|until|till?|to|than|after|vs|tu|truoc|den|toi|hon|voi|may|dau|cuoi) $/

/**
 * Finds the period in a request such as "report this month". Returns undefined if the request names several periods.
 */
export function findPeriod(request: string) {
  const text = normalizeText(request)
  const matches = TIME_LIST_IN_CHAT.flatMap((period) => {
    // "All my expenses" does not refer to the period "all the time".
    if (period.key === 'all-the-time') return []
    // Many users leave out the apostrophe: "this months report".
    const match = new RegExp(`\\b(?:${getNames(period.key).join('|')})s?\\b`).exec(text)
    return match ? { period, before: text.slice(0, match.index) } : []
  })
  const [first] = matches
  return first && matches.length === 1 && !MODIFIER.test(first.before) ? first.period : undefined
}
