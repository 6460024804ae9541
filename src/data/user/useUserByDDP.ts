import { useRealm } from '@/core/database/RealmProvider'
import { deletePhoto } from '@/core/platform/photos'
import { meteorCore } from '@/core/server/meteorCore'
import { getUserInfo } from '@/core/store/selectors/user'
import { updateUserInfo } from '@/core/store/slices/user'
import { store } from '@/core/store/store'
import { LoggerService } from '@/core/utils/logger'
import { reportFailure } from '@/data/shared/reportFailure'
import { runWithLoadingOverlay } from '@/data/shared/runWithLoadingOverlay'
import { getUserProfile } from './getUserProfile'
import { type UserChanges, updateCurrentUser } from './updateCurrentUser'
import { wipeAccount } from './wipeAccount'

interface UserProfileChanges extends UserChanges {
  /** The temporary file of the selected picture. It is deleted after the upload, even if the upload fails. */
  profilePic?: string
}

/** Returns functions that change the signed-in user's account. If a request fails, they do not reject. */
export function useUserByDDP() {
  const realm = useRealm()

  /**
   * Changes the user's data. The store gets a new picture only after the upload, so that the previous picture remains
   * if the upload fails. Until then, the screen shows the selected file.
   */
  async function updateUserProfile({ profilePic, ...changes }: UserProfileChanges) {
    const success = await updateCurrentUser(realm, changes).then(
      () => true,
      (error) => {
        reportFailure('useUserByDDP.updateUserProfile', error)
        return false
      },
    )
    // Ignore errors, because the system deletes temporary files by itself.
    if (profilePic) deletePhoto(profilePic).catch(() => undefined)
    return { success }
  }

  /**
   * Saves the selected profile, so that the next sign-in opens it. Only logs errors, because the user does not wait for
   * this request.
   */
  const rememberProfile = (latestActiveAccountProfileId: string) =>
    updateCurrentUser(realm, { latestActiveAccountProfileId }).catch((error) => {
      LoggerService({ funcName: 'useUserByDDP.rememberProfile', text: error })
    })

  return {
    /** Loads the signed-in user again. */
    getUserProfile,
    updateUserProfile,
    rememberProfile,
    changePassword,
    setPassword,
    wipeAccount,
  }
}

const changePassword = ({ oldPass, newPass }: { oldPass: string; newPass: string }) =>
  runWithLoadingOverlay(async () => {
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

/** Sets the first password of an account that was created through a provider such as Google. */
const setPassword = ({ userToken, password }: { userToken: string; password: string }) =>
  runWithLoadingOverlay(async () => {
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
