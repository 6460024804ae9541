import { deepEqual } from '@/core/utils/deepEqual'
import type { TransactionInput } from './serverTransaction'

type Split = TransactionInput['splitFor']

const getAmountsByMember = (split: Split) =>
  Object.fromEntries((split ?? []).map((share) => [share?.memberId, share?.amount]))

/** Whether two bills are divided in the same way: between the same members, and with the same amounts. */
export const isSameSplit = (firstSplit: Split, secondSplit: Split) =>
  deepEqual(getAmountsByMember(firstSplit), getAmountsByMember(secondSplit))
