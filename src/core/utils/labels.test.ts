/*
 * Checks labels against fixed English text. The language is state that `TranslateService` shares
 * between tests, so it is set before each one.
 */
import TranslateService from '@/core/translation/TranslateService'
import {
  frequencyLabel,
  getLabelGroupByTransactionsHistory,
  type TransactionGroupId,
} from './labels'

beforeEach(() => TranslateService.apply('en'))

it('lists the days of a reminder, starting with Monday', () => {
  const getLabel = (days: string[]) => frequencyLabel(days, TranslateService.getTranslation())
  expect(getLabel([])).toBe('Never')
  // The order comes from `DAY_OF_WEEK`, not from the order of the argument.
  expect(getLabel(['Fri', 'Mon'])).toBe('Mon, Fri')
  expect(getLabel(['Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat', 'Sun'])).toBe('Every Day')
})

it('labels a section of transactions with its day, week or month', () => {
  const emptyId = { date: null, week: null, month: null, year: null }
  const getLabel = (section: TransactionGroupId) =>
    getLabelGroupByTransactionsHistory(
      { ...emptyId, ...section },
      TranslateService.getTranslation(),
    )
  expect(getLabel({ date: '2026-12-17' })).toBe('Thursday, December 17, 2026')
  // 4 January 2026 is a Sunday, so ISO week 1 starts on 29 December 2025 and week 10 starts nine
  // weeks later, on 2 March.
  expect(getLabel({ week: '10', year: 2026 })).toBe('Week 10 (03/02/2026 ~ 03/08/2026)')
  expect(getLabel({ month: 3, year: 2026 })).toBe('March / 2026')
  expect(getLabel({})).toBeUndefined()
})
