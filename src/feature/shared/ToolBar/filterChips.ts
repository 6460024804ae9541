/*
 * Translates between the view of a transaction list and the chips that stand for its active
 * filters. In one direction, small builders each read a part of the view and their results are
 * joined in a fixed order. In the other, a table indexed by chip type gives the fields to change,
 * which are merged over a copy of the view. A chip therefore has to carry enough to find its own
 * entry again: a category code, a member id or, for tags, the label itself.
 */
import { TIME_OBJECT } from '@/core/constants'
import type { useTranslate } from '@/core/translation/useTranslate'
import type { SharedMember } from '@/core/types/accountProfile'
import type { FilterMember } from '@/core/types/transaction'
import {
  DEFAULT_SORT,
  DEFAULT_VIEW,
  type TransactionView,
} from '@/data/transaction/transactionView'
import { getSelectedCategoryNames, getSortAndGroupNames } from './viewTexts'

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

/** An active filter or sort option, which the user can remove by pressing its chip. */
export interface FilterChip {
  type: FilterChipType
  label: string
  /**
   * The category code, set only on chips for single categories. Removal compares this and not the
   * translated label.
   */
  key?: string
  /** The member's id. */
  userId?: string
  /**
   * Undefined if the member isn't in the list of members passed in.
   */
  state?: SharedMember['state']
}

type Translation = ReturnType<typeof useTranslate>

const createChip = (type: FilterChipType, label: string): FilterChip => ({ type, label })

function createDateChips(
  { dateRange }: TransactionView,
  { t, dateFormatter }: Translation,
): FilterChip[] {
  const { key, label, startDate, endDate } = dateRange
  if (key === 'all-the-time') return []
  // An older card in the chat opens "this month" with the dates of its own month.
  const current = TIME_OBJECT[key]
  // Both bounds must match for the period's name to be used. With the key "last-month" and the
  // dates of March 2025, the name is right only while March is the last month; otherwise the chip
  // reads "03/01/2025 ~ 03/31/2025".
  const isCurrent = startDate === current.startDate && endDate === current.endDate
  const days = [startDate, endDate].map((date) => dateFormatter(date, 'date'))
  return [createChip('date', isCurrent ? t(label) : days.join(' ~ '))]
}

function createCategoryChips(
  type: 'income' | 'expense',
  codes: readonly string[],
  translation: Translation,
): FilterChip[] {
  const labels = getSelectedCategoryNames(type, codes, translation)
  // Fewer labels than codes means that the names were merged, as when all expense categories
  // become "All expenses". Such a chip gets no key, since removing it clears the whole list.
  // Otherwise labels and codes are paired by index, so both must be in the same order: "give" and
  // "play" give "Give" with the key "give", then "Play" with "play".
  if (labels.length < codes.length) return labels.map((label) => createChip(`all-${type}`, label))
  return labels.map((label, index) => ({ type, label, key: codes[index] }))
}

function createSortChips(view: TransactionView, translation: Translation): FilterChip[] {
  const [sort, group] = getSortAndGroupNames(view.sortOptions, translation)
  // Without a sort name there are no chips at all, so a grouping chip always follows a sort chip.
  if (!sort) return []
  return [createChip('sort', sort), ...(group ? [createChip('sortGroup', group)] : [])]
}

const createSwitchChips = (view: TransactionView, { t }: Translation): FilterChip[] => [
  ...(view.showDeletedTransactions
    ? [createChip('show-deleted-transactions', t('filter.showDeletedTransactions'))]
    : []),
  ...(view.showNoLongerInvolved
    ? [createChip('show-no-longer-involved', t('filter.showNoLongerInvolved'))]
    : []),
]

const createMemberChips = (
  type: MemberChipType,
  filterMembers: readonly FilterMember[],
  members: readonly SharedMember[],
): FilterChip[] =>
  filterMembers.map(({ userId, userName }) => {
    // Looked up by id, as two members may share a name. The current profile name wins; if it is
    // empty or the member isn't found, the name stored in the filter is shown, as with "Chi" in
    // the tests.
    const member = members.find((profileMember) => profileMember.userId === userId)
    return { type, label: member?.userProfileName || userName, userId, state: member?.state }
  })

/** Returns a chip for each active filter and sort option of a list. */
export const createFilterChips = (
  view: TransactionView,
  members: readonly SharedMember[],
  translation: Translation,
): FilterChip[] => [
  ...createDateChips(view, translation),
  ...createCategoryChips('income', view.incomeTypes, translation),
  ...createCategoryChips('expense', view.expenseTypes, translation),
  ...view.tags.map((tag) => createChip('tag', tag)),
  ...createSortChips(view, translation),
  ...createSwitchChips(view, translation),
  ...createMemberChips('paid-by', view.paidBy, members),
  ...createMemberChips('paid-for', view.paidFor, members),
  ...createMemberChips('sent-to', view.sentTo, members),
  ...createMemberChips('received-from', view.receivedFrom, members),
]

/**
 * Matches by id and keeps the order of the remaining members.
 */
const removeMember = (members: readonly FilterMember[], { userId }: FilterChip) =>
  members.filter((member) => member.userId !== userId)

/** For each type of chip, returns how the list changes when the user removes the chip. */
const REMOVALS: Record<
  FilterChipType,
  (view: TransactionView, chip: FilterChip) => Partial<TransactionView>
> = {
  date: () => ({ dateRange: DEFAULT_VIEW.dateRange }),
  'all-income': () => ({ incomeTypes: [] }),
  income: ({ incomeTypes }, { key }) => ({
    incomeTypes: incomeTypes.filter((code) => code !== key),
  }),
  'all-expense': () => ({ expenseTypes: [] }),
  // Filters by code: with "give" and "play" selected, removing the chip with the key "give" leaves
  // "play".
  expense: ({ expenseTypes }, { key }) => ({
    expenseTypes: expenseTypes.filter((code) => code !== key),
  }),
  // A tag has no separate code, so its label must stay the raw tag text. Translating or shortening
  // it when the chip is created would stop this comparison from matching.
  tag: ({ tags }, { label }) => ({ tags: tags.filter((tag) => tag !== label) }),
  // Resets the grouping together with the order, so the grouping chip disappears as well. Removing
  // only the grouping, below, keeps the chosen order.
  sort: () => ({ sortOptions: DEFAULT_SORT }),
  sortGroup: ({ sortOptions }) => ({ sortOptions: { ...sortOptions, groupBy: null } }),
  'show-deleted-transactions': () => ({ showDeletedTransactions: false }),
  'show-no-longer-involved': () => ({ showNoLongerInvolved: false }),
  'paid-by': ({ paidBy }, chip) => ({ paidBy: removeMember(paidBy, chip) }),
  'paid-for': ({ paidFor }, chip) => ({ paidFor: removeMember(paidFor, chip) }),
  'sent-to': ({ sentTo }, chip) => ({ sentTo: removeMember(sentTo, chip) }),
  'received-from': ({ receivedFrom }, chip) => ({
    receivedFrom: removeMember(receivedFrom, chip),
  }),
}

/**
 * The removal is spread last so that its fields replace those of the view. The result is a new
 * object and the given view isn't changed, so it can be used directly as new state.
 */
export const removeFilterChip = (view: TransactionView, chip: FilterChip): TransactionView => ({
  ...view,
  ...REMOVALS[chip.type](view, chip),
})
