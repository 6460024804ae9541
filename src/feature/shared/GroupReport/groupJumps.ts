import type { GroupReportType } from '@/core/types/report'
import type { FilterMember, JumpFilter, TransactionFilterType } from '@/core/types/transaction'
import { writeFilter } from '@/data/transaction/transactionFilter'
import { DEFAULT_VIEW, type TransactionView } from '@/data/transaction/transactionView'

// What leads from a group's totals to the transactions behind them.

type Members = Partial<Record<TransactionFilterType, FilterMember[]>>

/** Whatever they paid, sent and got. */
const anywhere = (members: FilterMember[]): Members => ({
  'paid-by': members,
  'paid-for': members,
  'sent-to': members,
  'received-from': members,
})

/** The period and the tags of a report, with the members whose transactions are wanted. */
export function writeJump({ dateRange, tags }: TransactionView, members: Members = {}): JumpFilter {
  const { key, startDate: from, endDate: to } = dateRange
  return writeFilter({ ...DEFAULT_VIEW, tags }).map((entry) =>
    entry.type === 'date-range'
      ? { type: 'date-range', codes: [key], from, to }
      : { ...entry, codes: members[entry.type] ?? entry.codes },
  )
}

interface Group {
  you: FilterMember
  /** Who takes part in the group or once did. */
  others: readonly FilterMember[]
  /** The ids of those who have a part of the total. */
  involved: readonly string[]
}

/** The transactions that a total is made of. */
export function writeTotalJump(
  type: GroupReportType,
  view: TransactionView,
  { you, others, involved }: Group,
): JumpFilter {
  const orOthers = (chosen: readonly FilterMember[]) => [...(chosen.length > 0 ? chosen : others)]
  const balanced = anywhere(others.filter(({ userId }) => involved.includes(userId)))

  const members: Record<GroupReportType, Members> = {
    TOTAL_DEBT: balanced,
    TOTAL_RECEIVABLE: balanced,
    TOTAL_EXPENSE: { 'paid-for': [you] },
    TOTAL_PAID_BY_YOU: { 'paid-by': [you] },
    TOTAL_OTHER_PAID_FOR_YOU: {
      'paid-by': orOthers(view.paidBy.filter(({ userId }) => userId !== you.userId)),
    },
    TOTAL_MONEY_SENT: { 'sent-to': orOthers(view.sentTo) },
    TOTAL_MONEY_RECEIVED: { 'received-from': orOthers(view.receivedFrom) },
  }
  return writeJump(view, members[type])
}

/** The transactions behind one member's part of a total. */
export function writeMemberJump(
  type: GroupReportType,
  view: TransactionView,
  member: FilterMember,
): JumpFilter {
  const members: Record<GroupReportType, Members> = {
    TOTAL_DEBT: anywhere([member]),
    TOTAL_RECEIVABLE: anywhere([member]),
    // Nobody has a part of it.
    TOTAL_EXPENSE: {},
    TOTAL_PAID_BY_YOU: { 'paid-for': [member] },
    TOTAL_OTHER_PAID_FOR_YOU: { 'paid-by': [member] },
    TOTAL_MONEY_SENT: { 'sent-to': [member] },
    TOTAL_MONEY_RECEIVED: { 'received-from': [member] },
  }
  return writeJump(view, members[type])
}
