import type { GroupReportType } from '@/core/types/report'
import type { FilterMember, JumpFilter, TransactionFilterType } from '@/core/types/transaction'
import { toPinnedFilter } from '@/data/transaction/transactionFilter'
import { DEFAULT_VIEW, type TransactionView } from '@/data/transaction/transactionView'

// These filters select the transactions from which a group's total was calculated.

type MemberFilters = Partial<Record<TransactionFilterType, FilterMember[]>>

/** Returns a filter for all transactions that the members paid, shared, sent or received. */
const inAnyRole = (members: FilterMember[]): MemberFilters => ({
  'paid-by': members,
  'paid-for': members,
  'sent-to': members,
  'received-from': members,
})

/**
 * Returns a filter with the period and the tags of a report. Use `members` to limit it to the
 * transactions of some members.
 */
export function createReportFilter(
  { dateRange, tags }: TransactionView,
  members: MemberFilters = {},
): JumpFilter {
  const { key, startDate: from, endDate: to } = dateRange
  return toPinnedFilter({ ...DEFAULT_VIEW, tags }).map((entry) =>
    entry.type === 'date-range'
      ? { type: 'date-range', codes: [key], from, to }
      : { ...entry, codes: members[entry.type] ?? entry.codes },
  )
}

interface Group {
  you: FilterMember
  others: readonly FilterMember[]
  /** The ids of the members who have a share of the total. */
  involved: readonly string[]
}

/** Returns the filter for all transactions that contribute to a total. */
export function createGroupTotalFilter(
  type: GroupReportType,
  view: TransactionView,
  { you, others, involved }: Group,
): JumpFilter {
  const withDefault = (selectedMembers: readonly FilterMember[]) => [
    ...(selectedMembers.length > 0 ? selectedMembers : others),
  ]
  const involvedMembers = inAnyRole(others.filter(({ userId }) => involved.includes(userId)))

  const members: Record<GroupReportType, MemberFilters> = {
    TOTAL_DEBT: involvedMembers,
    TOTAL_RECEIVABLE: involvedMembers,
    TOTAL_EXPENSE: { 'paid-for': [you] },
    TOTAL_PAID_BY_YOU: { 'paid-by': [you] },
    TOTAL_OTHER_PAID_FOR_YOU: {
      'paid-by': withDefault(view.paidBy.filter(({ userId }) => userId !== you.userId)),
    },
    TOTAL_MONEY_SENT: { 'sent-to': withDefault(view.sentTo) },
    TOTAL_MONEY_RECEIVED: { 'received-from': withDefault(view.receivedFrom) },
  }
  return createReportFilter(view, members[type])
}

/** Returns the filter for the transactions that contribute to one member's share of a total. */
export function createMemberShareFilter(
  type: GroupReportType,
  view: TransactionView,
  member: FilterMember,
): JumpFilter {
  const members: Record<GroupReportType, MemberFilters> = {
    TOTAL_DEBT: inAnyRole([member]),
    TOTAL_RECEIVABLE: inAnyRole([member]),
    // This total has no shares.
    TOTAL_EXPENSE: {},
    TOTAL_PAID_BY_YOU: { 'paid-for': [member] },
    TOTAL_OTHER_PAID_FOR_YOU: { 'paid-by': [member] },
    TOTAL_MONEY_SENT: { 'sent-to': [member] },
    TOTAL_MONEY_RECEIVED: { 'received-from': [member] },
  }
  return createReportFilter(view, members[type])
}
