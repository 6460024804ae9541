import type { Period } from '@/core/constants'
import type { ChatPayloads } from '@/core/types/chatPayloads'
import type { JumpFilter } from '@/core/types/transaction'
import { writeKindJump } from '@/data/transaction/transactionFilter'

interface ShownList {
  dateRange: Period
  isGroup: boolean
  type: ChatPayloads['transactionList']['transactionType']
  list: ChatPayloads['transactionList']['transactionGroups']
}

const idsOf = (ids?: (string | null)[] | null) => (ids ?? []).filter((id) => id !== null)

/** The history of what a list holds: a group's by the members whom it was asked for with. */
export const writeListJump = ({ dateRange, isGroup, type, list }: ShownList): JumpFilter => [
  ...writeKindJump(isGroup ? 'GROUP_EXPENSE' : type, { dateRange, tags: [] }),
  { type: 'paid-by', codes: idsOf(list?.paidBy) },
  { type: 'paid-for', codes: idsOf(list?.paidFor) },
  { type: 'received-from', codes: idsOf(list?.receivedFrom) },
  { type: 'sent-to', codes: idsOf(list?.sentTo) },
]
