import type { ChatPayloads } from '@/core/types/chatPayloads'
import type { BudgetJar } from '@/core/types/jar'

type JarsChangePayload = ChatPayloads['jarIncomeSplit']

/**
 * Pairs each jar from before a change with the same jar after it. The second one is undefined if
 * the jar no longer exists.
 */
export const pairJars = ({ oldValue, newValue }: JarsChangePayload = {}) =>
  (oldValue ?? []).map((before): [before: BudgetJar, after?: BudgetJar] => [
    before,
    newValue?.find(({ _id }) => _id === before._id),
  ])

export const isWarningEnabled = (jar?: BudgetJar) => jar?.lowBudgetThreshold?.isReminded === true

/** Converts a value from the server. Returns 0 if the value is missing or not a number. */
export const toNumberOrZero = (value: unknown) => Number(value) || 0
