import { deepEqual } from '@/core/utils/deepEqual'
import type { TransactionInput } from './serverTransaction'

type Split = TransactionInput['splitFor']

const sharesOf = (split: Split) =>
  Object.fromEntries((split ?? []).map((share) => [share?.memberId, share?.amount]))

/** Whether the same people pay the same; their order means nothing. */
export const isSameSplit = (one: Split, other: Split) => deepEqual(sharesOf(one), sharesOf(other))
