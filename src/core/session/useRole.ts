import { trialUserId } from '@/core/constants/guest'
import { useAppSelector } from '@/core/store/hooks'
import { getSelectedAccountProfile } from '@/core/store/selectors/accountProfile'
import { getUserInfo } from '@/core/store/selectors/user'
import { roleOf } from './role'

export function useRole() {
  const userId = useAppSelector(getUserInfo)?._id
  const profile = useAppSelector(getSelectedAccountProfile)
  const role = () => roleOf(userId, profile?.profileType)

  return {
    role,
    /** The selected profile's records live on the server. */
    isPaidRole: role().isPaid,
    /** Signed in with an account: what follows the account, not the profile, asks this. */
    isPaidRoleByUser: Boolean(userId) && userId !== trialUserId,
    isUserNotInProfile: Boolean(profile?.isUserNotInProfile),
  }
}
