import type { Transaction } from '@/core/types/transaction'
import { isMember } from '@/data/transaction/groupCategory'

interface Reader {
  transaction: Transaction | undefined
  userId: string
  /** The selected profile is a group's. */
  isGroup: boolean
  /** Left the profile or was removed from it. */
  isUserNotInProfile: boolean
}

/**
 * What somebody may do with a transaction. In a group only the person whose money it was changes and
 * deletes it, and the others sort it by tags as long as it concerns them.
 */
export function findRights({ transaction, userId, isGroup, isUserNotInProfile }: Reader) {
  const isOpen = transaction !== undefined && !transaction.isDeleted && !isUserNotInProfile
  const isConcerned = isOpen && !transaction.isNoLongerInvolvedUser
  const isOwn = isMember(transaction?.paidBy, userId) || isMember(transaction?.sendBy, userId)

  return {
    /** Anything but the tags. */
    isAllowEdit: isConcerned && (!isGroup || isOwn),
    isAllowEditTags: isConcerned,
  }
}
