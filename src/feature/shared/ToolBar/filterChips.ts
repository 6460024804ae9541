import { EXPENSE_CATEGORIES, INCOME_CATEGORIES } from '@/core/constants/categories'
import {
  PIN_PAGES_GROUP_BY_TYPE,
  PIN_PAGES_ORDER_BY_TYPE,
  PIN_PAGES_SORT_TYPE,
} from '@/core/constants/sortCodes'
import type { useTranslate } from '@/core/translation/useTranslate'
import type { SharedMember } from '@/core/types/accountProfile'
import type { FilterMember, TransactionSort } from '@/core/types/transaction'
import { category } from '@/core/utils/category'
import {
  DEFAULT_SORT,
  DEFAULT_VIEW,
  type TransactionView,
} from '@/data/transaction/transactionView'

export type MemberChipType = 'paid-by' | 'paid-for' | 'sent-to' | 'received-from'

export type FilterChipType =
  | 'date'
  | 'all-income'
  | 'income'
  | 'all-expense'
  | 'expense'
  | 'tag'
  | 'sort'
  | 'sortGroup'
  | 'show-deleted-transactions'
  | 'show-no-longer-involved'
  | MemberChipType

/** One thing that narrows a list down or sorts it, and that a press takes away. */
export interface FilterChip {
  type: FilterChipType
  label: string
  /** The code of a category. */
  key?: string
  /** Of a member. */
  userId?: string
  state?: SharedMember['state']
}

type Translation = ReturnType<typeof useTranslate>

const chipOf = (type: FilterChipType, label: string): FilterChip => ({ type, label })

function dateChip({ dateRange }: TransactionView, { t, dateFormatter }: Translation): FilterChip[] {
  const { key, label, startDate, endDate } = dateRange
  if (key === 'all-the-time') return []
  const days = [startDate, endDate].map((date) => dateFormatter(date, 'date'))
  return [chipOf('date', key === 'custom' ? days.join(' ~ ') : t(label))]
}

function categoryChips(
  type: 'income' | 'expense',
  codes: readonly string[],
  { t, tText }: Translation,
): FilterChip[] {
  const all = type === 'income' ? INCOME_CATEGORIES : EXPENSE_CATEGORIES
  if (codes.length === all.length) {
    const label =
      type === 'income' ? 'transactionHistory.allIncome' : 'transactionHistory.allExpense'
    return [chipOf(`all-${type}`, t(label))]
  }
  return codes.map((key) => ({ type, label: tText(category(key).category), key }))
}

/** Only what differs from the sort that every list starts with. */
function sortChips(sort: TransactionSort, { t, tText }: Translation): FilterChip[] {
  if (sort.sortBy === DEFAULT_SORT.sortBy && sort.orderBy === DEFAULT_SORT.orderBy) return []
  const nameOf = (table: readonly { key: string; value: number }[], code: number | null) =>
    tText(`sort.${table.find(({ value }) => value === code)?.key}`)

  const sortBy = nameOf(PIN_PAGES_SORT_TYPE, sort.sortBy)
  const orderBy = nameOf(PIN_PAGES_ORDER_BY_TYPE, sort.orderBy)
  const chip = chipOf('sort', `${t('sort.sortBy')} ${sortBy} - ${orderBy}`)
  if (sort.groupBy === null || sort.groupBy === DEFAULT_SORT.groupBy) return [chip]
  const groupBy = nameOf(PIN_PAGES_GROUP_BY_TYPE, sort.groupBy)
  return [chip, chipOf('sortGroup', `${t('sort.groupBy')} ${groupBy}`)]
}

const switchChips = (view: TransactionView, { t }: Translation): FilterChip[] => [
  ...(view.showDeletedTransactions
    ? [chipOf('show-deleted-transactions', t('filter.showDeletedTransactions'))]
    : []),
  ...(view.showNoLongerInvolved
    ? [chipOf('show-no-longer-involved', t('filter.showNoLongerInvolved'))]
    : []),
]

const memberChips = (
  type: MemberChipType,
  chosen: readonly FilterMember[],
  members: readonly SharedMember[],
): FilterChip[] =>
  chosen.map(({ userId, userName }) => {
    const member = members.find((one) => one.userId === userId)
    return { type, label: member?.userProfileName || userName, userId, state: member?.state }
  })

/** What narrows a list down and how it is sorted, to be read and to be taken away piece by piece. */
export const listFilterChips = (
  view: TransactionView,
  members: readonly SharedMember[],
  translation: Translation,
): FilterChip[] => [
  ...dateChip(view, translation),
  ...categoryChips('income', view.incomeTypes, translation),
  ...categoryChips('expense', view.expenseTypes, translation),
  ...view.tags.map((tag) => chipOf('tag', tag)),
  ...sortChips(view.sortOptions, translation),
  ...switchChips(view, translation),
  ...memberChips('paid-by', view.paidBy, members),
  ...memberChips('paid-for', view.paidFor, members),
  ...memberChips('sent-to', view.sentTo, members),
  ...memberChips('received-from', view.receivedFrom, members),
]

const withoutMember = (members: readonly FilterMember[], { userId }: FilterChip) =>
  members.filter((member) => member.userId !== userId)

/** What changes in a view when a chip is taken away. */
const CHANGES: Record<
  FilterChipType,
  (view: TransactionView, chip: FilterChip) => Partial<TransactionView>
> = {
  date: () => ({ dateRange: DEFAULT_VIEW.dateRange }),
  'all-income': () => ({ incomeTypes: [] }),
  income: ({ incomeTypes }, { key }) => ({
    incomeTypes: incomeTypes.filter((code) => code !== key),
  }),
  'all-expense': () => ({ expenseTypes: [] }),
  expense: ({ expenseTypes }, { key }) => ({
    expenseTypes: expenseTypes.filter((code) => code !== key),
  }),
  tag: ({ tags }, { label }) => ({ tags: tags.filter((tag) => tag !== label) }),
  sort: () => ({ sortOptions: DEFAULT_SORT }),
  sortGroup: ({ sortOptions }) => ({ sortOptions: { ...sortOptions, groupBy: null } }),
  'show-deleted-transactions': () => ({ showDeletedTransactions: false }),
  'show-no-longer-involved': () => ({ showNoLongerInvolved: false }),
  'paid-by': ({ paidBy }, chip) => ({ paidBy: withoutMember(paidBy, chip) }),
  'paid-for': ({ paidFor }, chip) => ({ paidFor: withoutMember(paidFor, chip) }),
  'sent-to': ({ sentTo }, chip) => ({ sentTo: withoutMember(sentTo, chip) }),
  'received-from': ({ receivedFrom }, chip) => ({
    receivedFrom: withoutMember(receivedFrom, chip),
  }),
}

export const withoutChip = (view: TransactionView, chip: FilterChip): TransactionView => ({
  ...view,
  ...CHANGES[chip.type](view, chip),
})
