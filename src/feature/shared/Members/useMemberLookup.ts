import { isInactiveMember } from '@/core/constants/memberStates'
import { useAppSelector } from '@/core/store/hooks'
import { getNamedMembers } from '@/core/store/selectors/accountProfile'
import type { TransactionMember } from '@/core/types/transaction'

/** Looks up a transaction's members in the profile's list of members. */
export function useMemberLookup() {
  const members = useAppSelector(getNamedMembers)
  const find = (id?: string | null) => members.find(({ userId }) => String(userId) === String(id))

  return {
    /**
     * Returns a member's current name and picture. Members who are not in the list keep those from
     * the transaction.
     */
    getMemberInfo(share: TransactionMember) {
      const member = find(share.memberId)
      return {
        name: member?.userProfileName || share.userProfileName || '',
        picture: member?.userProfileAvatar || share.memberAvatar,
      }
    },

    /** Whether a member has left the profile. Returns false until the list is loaded. */
    isFormer(id?: string | null) {
      const member = find(id)
      return members.length > 0 && (!member || isInactiveMember(member.state))
    },
  }
}
