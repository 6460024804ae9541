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

/** The split before anybody has touched it, or all who can be sent money. */
function startSplit(
  { members, userId }: Group,
  value: string,
  { transactionParams: transaction, editTransactionType, isSendMoney }: TransactionFormParams,
) {
  const everybody = splitAnew(members, userId, Number(value))
  if (isSendMoney) return everybody.filter(({ isYou }) => !isYou)
  const isRecorded = editTransactionType === 'info' || editTransactionType === 'split-bill'
  if (!transaction || !isRecorded) return everybody
  const recorded = readSplit(members, userId, transaction.splitFor ?? [])
  return isAmountChanged(value, transaction) ? splitAgain(recorded, Number(value)) : recorded
}

interface EditedSplit {
  /** The amount that was divided. */
  value: string
  members: readonly SplitMember[]
}

function keepEdited(present: readonly SplitMember[], edited: EditedSplit, value: string) {
  const members = keepShares(present, edited.members, Number(value))
  return edited.value === value ? members : splitAgain(members, Number(value))
}

/**
 * Who shares a bill, and with how much. Whoever was left out stays out of it; the shares belong to their
 * amount, and are divided anew for another one. A change of the group leaves them as they are.
 */
export function useSplitMembers(params: TransactionFormParams, value: string) {
  const members = useAppSelector(getGroupMembers)
  const userId = useAppSelector(getUserInfo)?._id ?? ''
  const [edited, setEdited] = useState<EditedSplit>()
  const start = startSplit({ members, userId }, value, params)

  return {
    members: edited ? keepEdited(start, edited, value) : start,
    setMembers: (changed: readonly SplitMember[]) => setEdited({ value, members: changed }),
  }
}
