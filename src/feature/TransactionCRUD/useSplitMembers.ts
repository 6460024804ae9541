import { useState } from 'react'
import { splitAgain } from '@/core/money/splitBill'
import type { TransactionFormParams } from '@/core/navigation/routeParams'
import { useAppSelector } from '@/core/store/hooks'
import { getGroupMembers } from '@/core/store/selectors/accountProfile'
import { getUserInfo } from '@/core/store/selectors/user'
import type { SharedMember } from '@/core/types/accountProfile'
import { keepShares, readSplit, type SplitMember, splitAnew } from '@/data/transaction/splitMembers'
import { isAmountChanged } from './transactionDraft'

interface Group {
  members: readonly SharedMember[]
  userId: string
}

/**
 * Returns the shares of a bill before the user edits them, or the possible recipients of a
 * transfer.
 */
function getInitialSplit(
  { members, userId }: Group,
  value: string,
  { transactionParams: transaction, editTransactionType, isSendMoney }: TransactionFormParams,
) {
  const allMembers = splitAnew(members, userId, Number(value))
  if (isSendMoney) return allMembers.filter(({ isYou }) => !isYou)
  const isRecorded = editTransactionType === 'info' || editTransactionType === 'split-bill'
  if (!transaction || !isRecorded) return allMembers
  const recordedSplit = readSplit(members, userId, transaction.splitFor ?? [])
  return isAmountChanged(value, transaction)
    ? splitAgain(recordedSplit, Number(value))
    : recordedSplit
}

interface EditedSplit {
  /** The amount for which the shares were edited. */
  value: string
  members: readonly SplitMember[]
}

function applyEditedSplit(
  currentMembers: readonly SplitMember[],
  edited: EditedSplit,
  value: string,
) {
  const members = keepShares(currentMembers, edited.members, Number(value))
  return edited.value === value ? members : splitAgain(members, Number(value))
}

/**
 * Provides the members who share a bill, and their shares. Edited shares survive a change of the
 * group. For a new amount, they are divided again between the same members.
 */
export function useSplitMembers(params: TransactionFormParams, value: string) {
  const members = useAppSelector(getGroupMembers)
  const userId = useAppSelector(getUserInfo)?._id ?? ''
  const [edited, setEdited] = useState<EditedSplit>()
  const initialSplit = getInitialSplit({ members, userId }, value, params)

  return {
    members: edited ? applyEditedSplit(initialSplit, edited, value) : initialSplit,
    setMembers: (changed: readonly SplitMember[]) => setEdited({ value, members: changed }),
  }
}
