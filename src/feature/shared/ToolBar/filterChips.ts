import type { useTranslate } from '@/core/translation/useTranslate'
import type { SharedMember } from '@/core/types/accountProfile'
import type { FilterMember } from '@/core/types/transaction'
import {
  DEFAULT_SORT,
  DEFAULT_VIEW,
  type TransactionView,
} from '@/data/transaction/transactionView'
import { categoryTexts, sortTexts } from './viewTexts'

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
  translation: Translation,
): FilterChip[] {
  const labels = categoryTexts(type, codes, translation)
  if (labels.length < codes.length) return labels.map((label) => chipOf(`all-${type}`, label))
  return labels.map((label, place) => ({ type, label, key: codes[place] }))
}

function sortChips(view: TransactionView, translation: Translation): FilterChip[] {
  const [sort, group] = sortTexts(view.sortOptions, translation)
  if (!sort) return []
  return [chipOf('sort', sort), ...(group ? [chipOf('sortGroup', group)] : [])]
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
  ...sortChips(view, translation),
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
