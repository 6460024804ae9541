/*
 * Calculates one total of a group report and each member's share of it. The type selects a list of
 * members, whose amounts are summed in hundredths and then turned into percentages. The total
 * expense is read directly from the report and has no members.
 */
import { sumHundredths, toAmount, toHundredths } from '@/core/money/hundredths'
import { round } from '@/core/money/round'
import type { AmountOfMember, GroupReportType, TransactionReport } from '@/core/types/report'

export interface MemberPart extends AmountOfMember {
  /** The member's share of the total in percent. */
  percentAmount: number
}

export interface GroupTotal {
  totalAmount: number
  /** The share of each member, sorted by id. Empty for the total expense. */
  members: MemberPart[]
}

type Parts = AmountOfMember[] | null | undefined

/**
 * Members with a balance of 0 on this side are left out, so they don't appear with a share of 0%.
 */
const getBalances = ({ reportFilter }: TransactionReport, side: 'debt' | 'receivable'): Parts =>
  reportFilter
    ?.map((member) => ({ ...member, amount: member[side] }))
    .filter(({ amount }) => amount > 0)

type TypeWithMembers = Exclude<GroupReportType, 'TOTAL_EXPENSE'>

/**
 * The Record type requires an entry for each type with members, so a new type without one doesn't
 * compile.
 */
const PARTS_BY_TYPE: Record<TypeWithMembers, (report: TransactionReport) => Parts> = {
  TOTAL_DEBT: (report) => getBalances(report, 'debt'),
  TOTAL_RECEIVABLE: (report) => getBalances(report, 'receivable'),
  TOTAL_PAID_BY_YOU: ({ paidBy }) => paidBy,
  TOTAL_OTHER_PAID_FOR_YOU: ({ paidFor }) => paidFor,
  TOTAL_MONEY_SENT: ({ sendBy }) => sendBy,
  TOTAL_MONEY_RECEIVED: ({ received }) => received,
}

/** Returns the total of the given type from a group's report, with the share of each member. */
export function getGroupTotal(
  report: TransactionReport,
  type: GroupReportType,
  userId: string | undefined,
): GroupTotal {
  if (type === 'TOTAL_EXPENSE') {
    return { totalAmount: report.expense?.totalAmount ?? 0, members: [] }
  }
  const parts = PARTS_BY_TYPE[type](report) ?? []
  // Whole hundredths avoid floating-point errors: 0.1 and 0.2 become 10 and 20, and their sum 30
  // becomes 0.3.
  const total = sumHundredths(parts.map(({ amount }) => toHundredths(amount)))
  const members = parts
    .map((part) => ({
      ...part,
      percentAmount: total === 0 ? 0 : round((toHundredths(part.amount) * 100) / total, 2),
    }))
    .sort((one, other) => (one._id < other._id ? -1 : 1))

  // The user comes first only among the payers. Both filters keep the order by id for everyone
  // else.
  const isFirst = ({ _id }: MemberPart) => type === 'TOTAL_PAID_BY_YOU' && _id === userId
  return {
    totalAmount: toAmount(total),
    members: [...members.filter(isFirst), ...members.filter((member) => !isFirst(member))],
  }
}
