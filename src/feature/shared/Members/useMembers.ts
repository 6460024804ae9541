import { isOutOfProfile } from '@/core/constants/memberStates'
import { useAppSelector } from '@/core/store/hooks'
import { getGroupMembers } from '@/core/store/selectors/accountProfile'
import type { TransactionMember } from '@/core/types/transaction'

/** Who takes part in a transaction, as the profile's list of members knows them. */
export function useMembers() {
  const members = useAppSelector(getGroupMembers)
  const find = (id?: string | null) => members.find(({ userId }) => String(userId) === String(id))

  return {
    /** The name and the picture of today. Who is not in the list keeps those of the transaction. */
    lookOf(share: TransactionMember) {
      const member = find(share.memberId)
      return {
        name: member?.userProfileName || share.userProfileName || '',
        picture: member?.userProfileAvatar || share.memberAvatar,
      }
    },

    /** Takes no part in the profile any more. Nobody counts as such before the list is there. */
    isFormer(id?: string | null) {
      const member = find(id)
      return members.length > 0 && (!member || isOutOfProfile(member.state))
    },
  }
}
