/*
 * Checks the suggested titles as whole strings, so the wording, the order of the parts and the
 * separators are all covered. The helpers build the parameters, and `createTitle` combines the
 * real translations with a small fixed group of members in which `an` is the user.
 */
import type { PinPageParams } from '@/core/navigation/routeParams'
import TranslateService from '@/core/translation/TranslateService'
import type { PinnedSort } from '@/core/types/pinnedPage'
import type { TransactionFilterEntry } from '@/core/types/transaction'
import { createSampleTransaction } from '@/test/samples'
import { createPinTitle } from './createPinTitle'

/**
 * The "!" makes names differ from ids, so an expected "binh!" proves that the id was looked up.
 */
const members = ['an', 'binh', 'chi'].map((userId) => ({ userId, userProfileName: `${userId}!` }))
/**
 * Has not joined yet and must not count towards "All". Otherwise three selected payers would be
 * three of four, and their names would be listed.
 */
const invited = { userId: 'dung', state: 'Pending' as const }

/**
 * The language is global state, so it is set on each call and no test depends on the one before.
 */
const createTitle = (params: PinPageParams, language = 'en') => {
  TranslateService.apply(language)
  return createPinTitle(params, {
    ...TranslateService.getTranslation(),
    money: ({ value, currencyCode }) => `${value} ${currencyCode}`,
    members: [...members, invited],
    userId: 'an',
  })
}

const entry = (type: TransactionFilterEntry['type'], ...codes: string[]) => ({ type, codes })
const history = (sort?: PinnedSort, ...filters: TransactionFilterEntry[]) =>
  createTitle({ screen: { name: 'TRANSACTION_HISTORY' }, filters, sort })

/**
 * The default order, which adds nothing to the title. The cases below can therefore expect the
 * text of the filters alone.
 */
const byDay = { type: 1, orderBy: 11, groupBy: 1 }
const period = entry('date-range', 'this-month')

// Names follow the order of the codes, not of the members. Two recipients are already "All",
// because `an` cannot be a recipient.
test.each([
  ['the period and the search', [period, entry('search-query', 'phở')], 'phở - This month'],
  ['one kind of incomes', [entry('income', 'active-income')], 'Active income'],
  ['all kinds', [entry('income', 'active-income', 'passive-income')], 'All income'],
  ['tags', [entry('tags', 'food', 'fun')], 'food - fun'],
  ['some members', [entry('paid-by', 'binh', 'an')], 'Paid by: binh!, an!'],
  [
    '"All" for all current and former members',
    [entry('paid-by', 'an', 'binh', 'chi')],
    'Paid by: All',
  ],
  ['"All" for all possible recipients', [entry('sent-to', 'binh', 'chi')], 'Sent to: All'],
  ['nothing for blank filters', [entry('search-query', ' '), entry('date-range')], ''],
])('adds %s to the title', (_, filters, expected) => {
  // An empty expectation is dropped here, so the blank filters must give the bare screen name
  // without a trailing separator.
  const parts = ['Transaction History', expected].filter(Boolean)
  expect(history(byDay, ...filters)).toBe(parts.join(' - '))
})

test('adds the sort order to the title of a list, unless it is the default', () => {
  const byAmount = { type: 2, orderBy: 21, groupBy: 3 }
  expect(history(byAmount)).toBe(
    'Transaction History - Sort by Amount - Highest to lowest - Group by Month',
  )
  // The same sort order is ignored for a screen other than the history.
  expect(createTitle({ screen: { name: 'REPORT' }, sort: byAmount })).toBe('Report')
})

test('formats custom dates in the selected language', () => {
  const days = { ...entry('date-range', 'custom'), from: '2026-03-01', to: '2026-04-02' }
  const params = { screen: { name: 'REPORT' }, filters: [days] }
  expect(createTitle(params)).toBe('Report - 03/01/2026 to 04/02/2026')
  // Matches only the end, because the screen's name is translated too.
  expect(createTitle(params, 'vi')).toMatch(/ - 01\/03\/2026 đến 02\/04\/2026$/)
})

test('names a transaction by date, amount and note, and a tutorial by its feature', () => {
  const transactionDetail = createSampleTransaction('soup', { date: '2026-03-01T12:00:00' })
  // A phone opens the transaction on its own screen, a tablet beside the list.
  for (const name of ['TRANSACTION_DETAIL', 'TRANSACTION_HISTORY']) {
    expect(createTitle({ screen: { name }, transactionDetail })).toBe(
      'Transaction Detail - 03/01/2026 - 45000 VND - Phở',
    )
  }
  const tutorial = { name: 'TUTORIAL_DETAIL', params: { featureName: 'Split Bill' } }
  // The period is passed to show that the title of a tutorial ignores filters.
  expect(createTitle({ screen: tutorial, filters: [period] })).toBe('Tutorial split bill')
})

test('shortens a long title to the length of its input', () => {
  // The full title would have 559 characters. The first 199 end exactly after a "coffee", so there
  // is no space to trim and the ellipsis makes it 200.
  const title = history(byDay, entry('tags', ...Array.from({ length: 60 }, () => 'coffee')))
  expect(title).toHaveLength(200)
  expect(title).toMatch(/…$/)
})
