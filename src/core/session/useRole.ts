import { trialUserId } from '@/core/constants/guest'
import { useAppSelector } from '@/core/store/hooks'
import { getSelectedAccountProfile } from '@/core/store/selectors/accountProfile'
import { getUserInfo } from '@/core/store/selectors/user'
import { getRole } from './role'

export function useRole() {
  const userId = useAppSelector(getUserInfo)?._id
  const profile = useAppSelector(getSelectedAccountProfile)
  const role = () => getRole(userId, profile?.profileType)

  return {
    role,
    /** Whether the selected profile's records are on the server. */
    isPaidRole: role().isPaid,
    /**
     * Whether the user is signed in with an account, and is not a guest. Does not depend on the selected
     * profile.
     */
    isPaidRoleByUser: Boolean(userId) && userId !== trialUserId,
    isUserNotInProfile: Boolean(profile?.isUserNotInProfile),
  }
}
