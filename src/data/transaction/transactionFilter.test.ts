/*
 * Checks how a list's filters are stored in a pin and how a pin, a chat card and a link combine
 * when a screen opens. Most tests go through `open`, which supplies a default period and a name
 * lookup, and compare the resulting view with `everything` or `DEFAULT_VIEW`. The period tests
 * also depend on when the dates are read.
 */
import { EXPENSE_CATEGORIES } from '@/core/constants/categories'
import { TIME_OBJECT } from '@/core/constants/dateRanges'
import type { JumpFilter, TransactionFilterType } from '@/core/types/transaction'
import {
  createCategoryFilter,
  createInitialTransactionView,
  toPinnedFilter,
  toPinnedSort,
  type ViewSources,
} from './transactionFilter'
import { DEFAULT_VIEW, type TransactionView } from './transactionView'

const names: Record<string, string> = { b: 'Bình', c: 'Chi' }
const open = (sources: ViewSources, defaultPeriod = TIME_OBJECT['this-year']) =>
  createInitialTransactionView(sources, defaultPeriod, (userId) => names[userId] ?? '')

const codes = (type: TransactionFilterType, ...codes: JumpFilter[number]['codes']) => ({
  type,
  codes,
})
const NEW_YEAR = '2024-01-01T00:00:00.000Z'
const TET = '2024-02-10T00:00:00.000Z'

/**
 * Chosen to survive a round trip through a pin. A pin keeps only member ids, so names are looked
 * up again on opening; "gone" has no entry in `names` and gets the fallback. The null `groupBy`
 * must not turn into the default grouping.
 */
const everything: TransactionView = {
  dateRange: { ...TIME_OBJECT.custom, startDate: NEW_YEAR, endDate: TET },
  incomeTypes: ['passive-income'],
  expenseTypes: EXPENSE_CATEGORIES.map(({ key }) => key),
  tags: ['Tết', 'lì xì'],
  paidBy: [{ userId: 'b', userName: 'Bình' }],
  paidFor: [{ userId: 'c', userName: 'Chi' }],
  sentTo: [{ userId: 'gone', userName: '' }],
  receivedFrom: [],
  showDeletedTransactions: true,
  showNoLongerInvolved: false,
  searchWords: 'phở',
  sortOptions: { sortBy: 2, orderBy: 21, groupBy: null },
}

// Dates may come back as ISO text or as milliseconds, and both must end up as the same ISO text.
test.each([
  ['the device', (date: string) => date],
  ['the server', (date: string) => Date.parse(date)],
])('opens the same view from a pin that %s has stored', (_, stored) => {
  const filters = toPinnedFilter(everything).map(({ from, to, ...entry }) => ({
    ...entry,
    from: from ? stored(String(from)) : null,
    to: to ? stored(String(to)) : null,
  }))
  expect(filters).toHaveLength(11)
  expect(open({ pinPageData: { filters, sort: toPinnedSort(everything.sortOptions) } })).toEqual(
    everything,
  )
})

test('shows the default period when the screen is opened without filters', () => {
  const nothing = { pinPageData: null, chatScreenParams: { filters: [] }, params: { filters: [] } }
  const thisYear = { ...DEFAULT_VIEW, dateRange: TIME_OBJECT['this-year'] }
  expect(open(nothing)).toEqual(thisYear)
  // An unknown period key is ignored along with its entry's dates, so the default period applies.
  expect(open({ params: { filters: [codes('date-range', 'next-week')] } })).toEqual(thisYear)
})

test('takes the categories from the chat, the members from the link, and the rest from the pin', () => {
  const view = open({
    pinPageData: { filters: toPinnedFilter(everything), sort: null },
    chatScreenParams: {
      filters: [codes('date-range', 'today'), codes('expense', 'play'), codes('paid-by', 'b')],
    },
    params: {
      filters: [codes('tags', 'cũ'), codes('sent-to', 'b', { userId: 'x', userName: 'Xuân' })],
    },
  })
  // The pinned custom period beats "today". The chat supplies the whole category group, so the
  // tags of the link and the pin are dropped, and the link's member group likewise drops the
  // chat's "paid-by". The pinned search text survives because it is set after the chat's reset.
  expect(view).toEqual({
    ...DEFAULT_VIEW,
    dateRange: everything.dateRange,
    expenseTypes: ['play'],
    sentTo: [
      { userId: 'b', userName: 'Bình' },
      { userId: 'x', userName: 'Xuân' },
    ],
    searchWords: 'phở',
  })
})

// Only a custom pin keeps its own start. For "this-month" the pinned date is skipped, so the
// link's start is used with the pinned key.
test.each([
  { pinned: 'custom', from: NEW_YEAR, opened: NEW_YEAR },
  { pinned: 'this-month', from: NEW_YEAR, opened: TET },
])('opens a pinned $pinned at $opened when a link has another start', (row) => {
  const pinned = { type: 'date-range' as const, codes: [row.pinned], from: row.from }
  const jump = { type: 'date-range' as const, codes: ['today'], from: TET }
  const { dateRange } = open({
    pinPageData: { filters: [pinned] },
    params: { filters: [jump] },
  })
  expect(dateRange).toMatchObject({ key: row.pinned, startDate: row.opened })
})

test('shows the new day after midnight if a link to "today" was opened before', () => {
  jest.useFakeTimers({ now: new Date(2026, 11, 31, 23, 59) })
  const { dateRange } = open({
    params: {
      filters: createCategoryFilter('EXPENSE', { dateRange: TIME_OBJECT.today, tags: [] }),
    },
  })
  // The clock moves after the view was opened. The new date appears only if the view holds the
  // `TIME_OBJECT` entry itself and not a copy of its dates.
  jest.setSystemTime(new Date(2027, 0, 1))
  expect(dateRange.startDate).toBe(new Date(2027, 0, 1).toISOString())

  // A card in the chat that was created on another day keeps its dates.
  const card = createCategoryFilter('EXPENSE', {
    dateRange: { ...TIME_OBJECT.today, startDate: TET },
    tags: [],
  })
  expect(open({ chatScreenParams: { filters: card } }).dateRange.startDate).toBe(TET)
  jest.useRealTimers()
})

test.each([
  ['  phở ', ['phở']],
  ['  ', ['']],
  ['', []],
])('stores the search text "%s" without the spaces around it', (searchWords, stored) => {
  // Index 4 is the place of the search entry in `FILTER_TRANSACTION`. Trimming follows the check
  // for a text, so spaces alone still store one code.
  expect(toPinnedFilter({ ...DEFAULT_VIEW, searchWords })[4]).toEqual({
    type: 'search-query',
    codes: stored,
  })
})
