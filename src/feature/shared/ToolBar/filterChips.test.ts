/*
 * Checks that a list view is turned into the expected chip labels, and that removing a chip gives
 * the expected view. Each case in the table overrides part of the default view, and one
 * parameterised test runs both directions on it. A separate test covers the grouping chip, which
 * is never the first one and so is out of reach of the table.
 */
import { TIME_OBJECT } from '@/core/constants'
import { EXPENSE_CATEGORIES, INCOME_CATEGORIES } from '@/core/constants/categories'
import TranslateService from '@/core/translation/TranslateService'
import { DEFAULT_VIEW, type TransactionView } from '@/data/transaction/transactionView'
import { createFilterChips, removeFilterChip } from './filterChips'

// The expected labels are English texts, so the language must be set before any test asks for a
// translation.
beforeAll(() => TranslateService.apply('en'))

/**
 * Both members have the same name on purpose: only their ids tell them apart, so removing by name
 * would drop both and fail the test.
 */
const members = [
  { userId: 'b1', userProfileName: 'Bình' },
  { userId: 'b2', userProfileName: 'Bình' },
]
const listChips = (view: Partial<TransactionView>) =>
  createFilterChips({ ...DEFAULT_VIEW, ...view }, members, TranslateService.getTranslation())

const getKeys = (categories: readonly { key: string }[]) => categories.map(({ key }) => key)
const march = { startDate: '2025-03-01T00:00:00', endDate: '2025-03-31T23:59:59' }

/**
 * The labels are listed in chip order. In left, a case gives what still differs from the default
 * view after its first chip is removed; without it, the view must be fully back to the default.
 */
const cases: {
  view: Partial<TransactionView>
  labels: string[]
  left?: Partial<TransactionView>
}[] = [
  { view: { dateRange: TIME_OBJECT['this-week'] }, labels: ['This week'] },
  {
    view: { dateRange: { ...TIME_OBJECT.custom, ...march } },
    labels: ['03/01/2025 ~ 03/31/2025'],
  },
  {
    // From an older card in the chat.
    view: { dateRange: { ...TIME_OBJECT['last-month'], ...march } },
    labels: ['03/01/2025 ~ 03/31/2025'],
  },
  { view: { incomeTypes: getKeys(INCOME_CATEGORIES) }, labels: ['All income'] },
  { view: { expenseTypes: getKeys(EXPENSE_CATEGORIES) }, labels: ['All expenses'] },
  {
    view: { expenseTypes: ['give', 'play'] },
    labels: ['Give', 'Play'],
    left: { expenseTypes: ['play'] },
  },
  { view: { tags: ['Tết', 'lì xì'] }, labels: ['Tết', 'lì xì'], left: { tags: ['lì xì'] } },
  {
    view: { sortOptions: { sortBy: 2, orderBy: 21, groupBy: 3 } },
    labels: ['Sort by Amount - Highest to lowest', 'Group by Month'],
  },
  { view: { sortOptions: { sortBy: 1, orderBy: 11, groupBy: 2 } }, labels: [] },
  { view: { showDeletedTransactions: true }, labels: ['Show Only Deleted Transactions'] },
  {
    view: {
      paidBy: [
        { userId: 'b1', userName: 'Bình' },
        { userId: 'b2', userName: 'Bình' },
        { userId: 'gone', userName: 'Chi' },
      ],
    },
    labels: ['Bình', 'Bình', 'Chi'],
    left: {
      paidBy: [
        { userId: 'b2', userName: 'Bình' },
        { userId: 'gone', userName: 'Chi' },
      ],
    },
  },
]

test.each(cases)(
  'lists the filters $labels, and removes the first one',
  ({ view, labels, left = {} }) => {
    const chips = listChips(view)
    expect(chips.map(({ label }) => label)).toEqual(labels)
    const [first] = chips
    // The case with no labels has no first chip, so only its empty list is checked.
    if (first) {
      expect(removeFilterChip({ ...DEFAULT_VIEW, ...view }, first)).toEqual({
        ...DEFAULT_VIEW,
        ...left,
      })
    }
  },
)

test('keeps the list sorted by amount when the grouping is removed', () => {
  // Sorting comes before grouping, so the destructuring below skips the sort chip. Removing the
  // group chip must keep 2 and 20 and set only groupBy to null.
  const view = { ...DEFAULT_VIEW, sortOptions: { sortBy: 2, orderBy: 20, groupBy: 3 } }
  const [, groupChip] = listChips(view)
  expect(groupChip && removeFilterChip(view, groupChip).sortOptions).toEqual({
    sortBy: 2,
    orderBy: 20,
    groupBy: null,
  })
})
