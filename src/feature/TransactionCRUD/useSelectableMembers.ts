import { useState } from 'react'
import { resetToEvenSplit } from '@/core/money/splitBill'
import type { TransactionFormParams } from '@/core/navigation/routeParams'
import { useRole } from '@/core/session/useRole'
import { useAppSelector } from '@/core/store/hooks'
import { getGroupMembers } from '@/core/store/selectors/accountProfile'
import { getUserInfo } from '@/core/store/selectors/user'
import type { SharedMember } from '@/core/types/accountProfile'
import { useMembersWithOpenDebt } from '@/data/report/useMembersWithOpenDebt'
import {
  applyEditedShares,
  createEvenSplit,
  getRecordedSplit,
  type SplitMember,
  toTransferRecipients,
} from '@/data/transaction/splitMembers'
import { isAmountChanged } from './transactionDraft'

interface Group {
  members: readonly SharedMember[]
  userId: string
  /** Members to whom the user can only send money because of an open balance. */
  unsettledMembers: readonly SharedMember[]
}

/**
 * Returns the members to whom the user can send money. When editing a transfer, includes its
 * recipient, even if that member has left the group.
 */
function listRecipients(
  { members, userId, unsettledMembers }: Group,
  { transactionParams: transaction }: TransactionFormParams,
) {
  const recorded = transaction?.recipient ? [transaction.recipient] : []
  const recipients = getRecordedSplit(members, userId, recorded).filter(({ isYou }) => !isYou)
  const isListed = (member: SharedMember) =>
    recipients.some((recipient) => recipient.userId === member.userId)
  return [
    ...recipients,
    ...toTransferRecipients(unsettledMembers.filter((member) => !isListed(member))),
  ]
}

/** Returns the shares of a bill before the user edits them. */
function getInitialSplit(
  { members, userId }: Group,
  typedAmount: string,
  { transactionParams: transaction, editTransactionType }: TransactionFormParams,
) {
  const allMembers = createEvenSplit(members, userId, Number(typedAmount))
  const isRecorded = editTransactionType === 'info' || editTransactionType === 'split-bill'
  if (!transaction || !isRecorded) return allMembers
  const recordedSplit = getRecordedSplit(members, userId, transaction.splitFor ?? [])
  return isAmountChanged(typedAmount, transaction)
    ? resetToEvenSplit(recordedSplit, Number(typedAmount))
    : recordedSplit
}

interface EditedSplit {
  /** The amount for which the shares were edited. */
  typedAmount: string
  members: readonly SplitMember[]
}

function applyEditedSplit(
  currentMembers: readonly SplitMember[],
  edited: EditedSplit,
  typedAmount: string,
) {
  const members = applyEditedShares(currentMembers, edited.members, Number(typedAmount))
  return edited.typedAmount === typedAmount
    ? members
    : resetToEvenSplit(members, Number(typedAmount))
}

/**
 * Provides the members who share a bill, or the possible recipients of a transfer. If the amount of
 * a bill changes, it is divided again between the same members.
 */
export function useSelectableMembers(params: TransactionFormParams, typedAmount: string) {
  const members = useAppSelector(getGroupMembers)
  const userId = useAppSelector(getUserInfo)?._id ?? ''
  const { isUserNotInProfile } = useRole()
  const unsettledMembers = useMembersWithOpenDebt(Boolean(params.isSendMoney))
  const [edited, setEdited] = useState<EditedSplit>()
  const group = { members, userId, unsettledMembers }
  const initialSplit = params.isSendMoney
    ? listRecipients(isUserNotInProfile ? { ...group, members: [] } : group, params)
    : getInitialSplit(group, typedAmount, params)

  return {
    members: edited ? applyEditedSplit(initialSplit, edited, typedAmount) : initialSplit,
    setMembers: (changed: readonly SplitMember[]) => setEdited({ typedAmount, members: changed }),
  }
}
