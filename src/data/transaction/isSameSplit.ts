import { deepEqual } from '@/core/utils/deepEqual'
import type { TransactionInput } from './serverTransaction'

type Split = TransactionInput['splitFor']

const getAmountsByMember = (split: Split) =>
  Object.fromEntries((split ?? []).map((share) => [share?.memberId, share?.amount]))

/** Whether two splits contain the same members with the same amounts, in any order. */
export const isSameSplit = (one: Split, other: Split) =>
  deepEqual(getAmountsByMember(one), getAmountsByMember(other))
