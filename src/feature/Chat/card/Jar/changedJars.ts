import type { ChatPayloads } from '@/core/types/chatPayloads'
import type { BudgetJar } from '@/core/types/jar'

type JarsChangePayload = ChatPayloads['jarIncomeSplit']

/**
 * Returns each jar as it was before and after a change. `after` is undefined if the jar was
 * deleted.
 */
export const getJarsBeforeAndAfter = ({ oldValue, newValue }: JarsChangePayload = {}) =>
  (oldValue ?? []).map((before): [before: BudgetJar, after?: BudgetJar] => [
    before,
    newValue?.find(({ _id }) => _id === before._id),
  ])

export const isWarningEnabled = (jar?: BudgetJar) => jar?.lowBudgetThreshold?.isReminded === true

export const toNumberOrZero = (value: unknown) => Number(value) || 0
