import { useState } from 'react'
import { selectAll } from '@/core/money/splitBill'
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
  return isAmountChanged(value, transaction) ? selectAll(recorded, Number(value)) : recorded
}

/**
 * Who shares a bill, and with how much. What somebody has made of the split belongs to its amount: with
 * another one it starts anew, while a change of the group leaves it as it is.
 */
export function useSplitMembers(params: TransactionFormParams, value: string) {
  const members = useAppSelector(getGroupMembers)
  const userId = useAppSelector(getUserInfo)?._id ?? ''
  const [edited, setEdited] = useState<{ value: string; members: readonly SplitMember[] }>()
  const start = startSplit({ members, userId }, value, params)

  return {
    members: edited?.value === value ? keepShares(start, edited.members, Number(value)) : start,
    setMembers: (changed: readonly SplitMember[]) => setEdited({ value, members: changed }),
  }
}
