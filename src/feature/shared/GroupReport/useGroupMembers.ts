/*
 * Reads the user and the group's members from the store and reduces them to the id and name that
 * transaction filters use.
 */
import { hasEverJoined } from '@/core/constants/memberStates'
import { useAppSelector } from '@/core/store/hooks'
import { getNamedMembers } from '@/core/store/selectors/accountProfile'
import { getUserInfo } from '@/core/store/selectors/user'
import type { FilterMember } from '@/core/types/transaction'

/** Returns the user and all other current and former members of the group. */
export function useGroupMembers() {
  const user = useAppSelector(getUserInfo)
  // Before the user info is loaded, both fields are empty strings. The id also keeps the user out
  // of `others` below.
  const you: FilterMember = { userId: user?._id ?? '', userName: user?.profile?.name ?? '' }
  const others = useAppSelector(getNamedMembers)
    .filter(({ userId, state }) => userId !== you.userId && hasEverJoined(state))
    .map(({ userId, userProfileName }) => ({
      userId: userId ?? '',
      userName: userProfileName ?? '',
    }))
  return { you, others }
}
