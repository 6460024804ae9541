import { useRealm } from '@/core/database/RealmProvider'
import { deletePhoto } from '@/core/platform/photos'
import { meteorCore } from '@/core/server/meteorCore'
import { getUserInfo } from '@/core/store/selectors/user'
import { updateUserInfo } from '@/core/store/slices/user'
import { store } from '@/core/store/store'
import { LoggerService } from '@/core/utils/logger'
import { reportFailure } from '@/data/shared/reportFailure'
import { underLoadingOverlay } from '@/data/shared/underLoadingOverlay'
import { changeUser, type UserChanges } from './changeUser'
import { getUserProfile } from './getUserProfile'
import { wipeAccount } from './wipeAccount'

interface UserProfileChanges extends UserChanges {
  /** The file of a picked picture. It is deleted in the end. */
  profilePic?: string
}

/** The signed-in user's record and account. None of the operations throws. */
export function useUserByDDP() {
  const realm = useRealm()

  /**
   * The stored user gets a new picture only once the server has it. Until then the screen shows the
   * picked file by itself, so that a failed upload leaves the former picture in its place.
   */
  async function updateUserProfile({ profilePic, ...changes }: UserProfileChanges) {
    const success = await changeUser(realm, changes).then(
      () => true,
      (error) => {
        reportFailure('useUserByDDP.updateUserProfile', error)
        return false
      },
    )
    // A file that cannot be deleted goes when the system tidies up.
    if (profilePic) deletePhoto(profilePic).catch(() => undefined)
    return { success }
  }

  /** The next sign-in goes on there. Nobody waits for it, so a failure is no reason for a message. */
  const rememberProfile = (latestActiveAccountProfileId: string) =>
    changeUser(realm, { latestActiveAccountProfileId }).catch((error) => {
      LoggerService({ funcName: 'useUserByDDP.rememberProfile', text: error })
    })

  return {
    /** Refreshes the stored user. */
    getUserProfile,
    updateUserProfile,
    rememberProfile,
    changePassword,
    setPassword,
    wipeAccount,
  }
}

const changePassword = ({ oldPass, newPass }: { oldPass: string; newPass: string }) =>
  underLoadingOverlay(async () => {
    try {
      await meteorCore.changePassword(oldPass, newPass)
      return { success: true }
    } catch (error) {
      LoggerService({ funcName: 'useUserByDDP.changePassword', text: error })
      const isOldPassDontCorrect =
        error instanceof Error && error.message.includes('Incorrect password')
      return { success: false, isOldPassDontCorrect }
    }
  })

/** For an account that came in through a provider and has no password yet. */
const setPassword = ({ userToken, password }: { userToken: string; password: string }) =>
  underLoadingOverlay(async () => {
    try {
      await meteorCore.call('setPassword', userToken, meteorCore.hashPassword(password))
      const user = getUserInfo(store.getState())
      if (user) {
        store.dispatch(updateUserInfo({ ...user, profile: { ...user.profile, hasPass: true } }))
      }
      return { success: true }
    } catch (error) {
      reportFailure('useUserByDDP.setPassword', error)
      return { success: false }
    }
  })
