import { isInactiveMember } from '@/core/constants/memberStates'
import { useAppSelector } from '@/core/store/hooks'
import { getNamedMembers } from '@/core/store/selectors/accountProfile'
import type { TransactionMember } from '@/core/types/transaction'

/** Returns functions that look up the members of a transaction in the profile's list of members. */
export function useMemberLookup() {
  const members = useAppSelector(getNamedMembers)
  const find = (id?: string | null) => members.find(({ userId }) => String(userId) === String(id))

  return {
    /**
     * Returns the current name and picture of a member. If the member is not in the list, returns
     * the name and picture that the transaction contains.
     */
    getMemberInfo(share: TransactionMember) {
      const member = find(share.memberId)
      return {
        name: member?.userProfileName || share.userProfileName || '',
        picture: member?.userProfileAvatar || share.memberAvatar,
      }
    },

    /** Whether a member has left the profile. Always false until the list of members has loaded. */
    isFormer(id?: string | null) {
      const member = find(id)
      return members.length > 0 && (!member || isInactiveMember(member.state))
    },
  }
}
