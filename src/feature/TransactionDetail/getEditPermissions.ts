import type { Transaction } from '@/core/types/transaction'
import { isMemberWithId } from '@/data/transaction/getCategoryForUser'

interface PermissionContext {
  transaction: Transaction | undefined
  userId: string
  /** Whether the selected profile is a group. */
  isGroup: boolean
  /** Whether the user has left the profile or was removed from it. */
  isUserNotInProfile: boolean
}

/**
 * Returns what the user may edit. In a group, only the payer or sender may edit or delete a
 * transaction. Other involved members may only edit its tags.
 */
export function getEditPermissions({
  transaction,
  userId,
  isGroup,
  isUserNotInProfile,
}: PermissionContext) {
  const isEditable = transaction !== undefined && !transaction.isDeleted && !isUserNotInProfile
  const isInvolved = isEditable && !transaction.isNoLongerInvolvedUser
  const isOwn =
    isMemberWithId(transaction?.paidBy, userId) || isMemberWithId(transaction?.sendBy, userId)

  return {
    /** Whether the user may delete the transaction, or edit anything except its tags. */
    isAllowEdit: isInvolved && (!isGroup || isOwn),
    isAllowEditTags: isInvolved,
  }
}
