/*
 * Tests the filters that open the transactions behind a total or behind one member's share of it.
 * Each table row is checked against a plain view, a view with selected members and a single
 * member, with the four member filters written as one string. A separate test passes a filter on
 * to the initial transaction view and compares the complete result.
 */
import { TIME_OBJECT } from '@/core/constants'
import type { GroupReportType } from '@/core/types/report'
import type { JumpFilter, TransactionFilterType } from '@/core/types/transaction'
import { createInitialTransactionView, getFilterCodes } from '@/data/transaction/transactionFilter'
import { DEFAULT_VIEW } from '@/data/transaction/transactionView'
import { createGroupTotalFilter, createMemberShareFilter } from './groupReportFilters'

const member = (userId: string) => ({ userId, userName: userId })
/**
 * `you` is the member 'an'; the other three make up `others` in the group below.
 */
const [you, binh, chi, dung] = [member('an'), member('binh'), member('chi'), member('dung')]

const view = { ...DEFAULT_VIEW, dateRange: { ...TIME_OBJECT['this-month'] }, tags: ['trip'] }
/**
 * Each list selects different members, so a total that reads the wrong list gives a different
 * string. For 'TOTAL_MONEY_RECEIVED', only `receivedFrom` leads to 'dung'.
 */
const filteredView = { ...view, paidBy: [you, chi], sentTo: [chi], receivedFrom: [dung] }
/**
 * 'an' is involved but is not one of `others`, so the debt filters must come out as 'binh+dung',
 * in the order of `others`.
 */
const group = { you, others: [binh, chi, dung], involved: ['dung', 'an', 'binh'] }

/**
 * The position in the expected string follows this order, so '. . chi .' puts chi in 'sent-to'.
 */
const FILTER_TYPES: TransactionFilterType[] = ['paid-by', 'paid-for', 'sent-to', 'received-from']

/** Formats the members in the four filters. A dot stands for an empty filter. */
const formatMembers = (filter: JumpFilter) =>
  FILTER_TYPES.map((filterType) => {
    // Codes can be plain strings or members, so both are reduced to an id. An empty list joins to
    // an empty string, which becomes the dot.
    const members = getFilterCodes(filter, filterType)
    return members.map((code) => (typeof code === 'string' ? code : code.userId)).join('+') || '.'
  }).join(' ')

test.each<[GroupReportType, string, string, string]>([
  [
    'TOTAL_DEBT',
    'binh+dung binh+dung binh+dung binh+dung',
    'binh+dung binh+dung binh+dung binh+dung',
    'chi chi chi chi',
  ],
  ['TOTAL_EXPENSE', '. an . .', '. an . .', '. . . .'],
  ['TOTAL_PAID_BY_YOU', 'an . . .', 'an . . .', '. chi . .'],
  ['TOTAL_OTHER_PAID_FOR_YOU', 'binh+chi+dung . . .', 'chi . . .', 'chi . . .'],
  ['TOTAL_MONEY_SENT', '. . binh+chi+dung .', '. . chi .', '. . chi .'],
  ['TOTAL_MONEY_RECEIVED', '. . . binh+chi+dung', '. . . dung', '. . . chi'],
])(
  '%s opens the transactions of %s',
  (type, expectedForView, expectedForFilteredView, expectedForMember) => {
    expect(formatMembers(createGroupTotalFilter(type, view, group))).toBe(expectedForView)
    // Selected members replace the default of all others: 'TOTAL_MONEY_SENT' goes from
    // 'binh+chi+dung' to 'chi'. Debts ignore the selection.
    expect(formatMembers(createGroupTotalFilter(type, filteredView, group))).toBe(
      expectedForFilteredView,
    )
    expect(formatMembers(createMemberShareFilter(type, view, chi))).toBe(expectedForMember)
  },
)

test('opens the history with only the period and the tags of the report', () => {
  const params = { filters: createMemberShareFilter('TOTAL_MONEY_SENT', filteredView, chi) }
  const openedView = createInitialTransactionView({ params }, TIME_OBJECT['all-the-time'], () => '')
  // `paidBy` and `receivedFrom` of the filtered view must be gone, while its period and its tag
  // 'trip' remain.
  expect(openedView).toEqual({ ...view, sentTo: [chi] })
})
