import type { Period } from '@/core/constants'
import type { ChatPayloads } from '@/core/types/chatPayloads'
import type { JumpFilter } from '@/core/types/transaction'
import { createCategoryFilter } from '@/data/transaction/transactionFilter'

interface TransactionList {
  dateRange: Period
  isGroup: boolean
  type: ChatPayloads['transactionList']['transactionType']
  list: ChatPayloads['transactionList']['transactionGroups']
}

const filterIds = (ids?: (string | null)[] | null) => (ids ?? []).filter((id) => id !== null)

/**
 * Returns a filter for the transaction history that shows the same transactions as a list in the
 * chat. Lists of a group can also be limited to some members.
 */
export const createListFilter = ({
  dateRange,
  isGroup,
  type,
  list,
}: TransactionList): JumpFilter => [
  ...createCategoryFilter(isGroup ? 'GROUP_EXPENSE' : type, { dateRange, tags: [] }),
  { type: 'paid-by', codes: filterIds(list?.paidBy) },
  { type: 'paid-for', codes: filterIds(list?.paidFor) },
  { type: 'received-from', codes: filterIds(list?.receivedFrom) },
  { type: 'sent-to', codes: filterIds(list?.sentTo) },
]
