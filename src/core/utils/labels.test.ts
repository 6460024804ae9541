import TranslateService from '@/core/translation/TranslateService'
import {
  frequencyLabel,
  getLabelGroupByTransactionsHistory,
  type TransactionGroupId,
} from './labels'

beforeEach(() => TranslateService.apply('en'))

it('names the days of a reminder from Monday on', () => {
  const labelOf = (days: string[]) => frequencyLabel(days, TranslateService.getTranslation())
  expect(labelOf([])).toBe('Never')
  expect(labelOf(['Fri', 'Mon'])).toBe('Mon, Fri')
  expect(labelOf(['Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat', 'Sun'])).toBe('Every Day')
})

it('heads a section of transactions with its day, week or month', () => {
  const none = { date: null, week: null, month: null, year: null }
  const labelOf = (section: TransactionGroupId) =>
    getLabelGroupByTransactionsHistory({ ...none, ...section }, TranslateService.getTranslation())
  expect(labelOf({ date: '2026-12-17' })).toBe('Thursday, December 17, 2026')
  expect(labelOf({ week: '10', year: 2026 })).toBe('Week 10 (03/02/2026 ~ 03/08/2026)')
  expect(labelOf({ month: 3, year: 2026 })).toBe('March / 2026')
  expect(labelOf({})).toBeUndefined()
})
