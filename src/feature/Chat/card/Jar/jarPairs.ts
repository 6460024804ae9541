import type { ChatPayloads } from '@/core/types/chatPayloads'
import type { BudgetJar } from '@/core/types/jar'

type Change = ChatPayloads['jarIncomeSplit']

/** Each jar before a change with itself after it, in the order of the old list. */
export const jarPairs = ({ oldValue, newValue }: Change = {}) =>
  (oldValue ?? []).map((before): [before: BudgetJar, after?: BudgetJar] => [
    before,
    newValue?.find(({ _id }) => _id === before._id),
  ])

export const isReminded = (jar?: BudgetJar) => jar?.lowBudgetThreshold?.isReminded === true

/** The records come as texts of the server's: what is missing or no number is nothing. */
export const toNumber = (value: unknown) => Number(value) || 0
