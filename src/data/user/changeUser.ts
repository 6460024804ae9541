import { trialUserId } from '@/core/constants/guest'
import type { Language } from '@/core/constants/languages'
import { UserCollection } from '@/core/database/collections/UserCollection'
import type { Database } from '@/core/database/Database'
import { SessionOverError } from '@/core/server/SessionOverError'
import { uploadPhoto } from '@/core/server/useAwsUtils'
import { getUserInfo } from '@/core/store/selectors/user'
import { updateUserInfo } from '@/core/store/slices/user'
import { store } from '@/core/store/store'
import type { UserInfo } from '@/core/types/user'
import { LoggerService } from '@/core/utils/logger'
import { sendUserChanges } from './sendUserChanges'

export interface UserChanges {
  name?: string
  language?: Language
  /** The content of a new picture. */
  imgBase64?: string
  latestActiveAccountProfileId?: string
}

/** The app works with the new values at once; the promise tells whether they could be kept. */
export async function changeUser(
  realm: Database,
  { language, imgBase64, ...changes }: UserChanges,
) {
  const changerId = getUserInfo(store.getState())?._id
  const picture = imgBase64 ? await uploadPhoto(imgBase64, 'USER_PICTURE') : undefined
  // While the picture was on its way another change may have come in, or another person.
  const user = getUserInfo(store.getState())
  if (!user || user._id !== changerId) throw new SessionOverError()
  const { profile } = user
  const changed: UserInfo = {
    ...user,
    language: language ?? user.language,
    profile: {
      ...profile,
      name: changes.name || profile?.name,
      profile_pic: picture ?? profile?.profile_pic,
      latestActiveAccountProfileId:
        changes.latestActiveAccountProfileId ?? profile?.latestActiveAccountProfileId,
    },
  }
  if (user._id === trialUserId) {
    store.dispatch(updateUserInfo(changed))
    await keepGuest(realm, changed)
  } else {
    store.dispatch(updateUserInfo({ ...changed, isUnsent: true }))
    await sendOrKeep()
  }
}

/** Without a connection the changes wait for one, which is no failure. */
async function sendOrKeep() {
  try {
    await sendUserChanges()
  } catch (error) {
    if (!getUserInfo(store.getState())?.isUnsent) throw error
    LoggerService({ funcName: 'changeUser.sendOrKeep', text: error })
  }
}

const keepGuest = (realm: Database, { _id, language, profile }: UserInfo) =>
  realm.write(() => realm.update(UserCollection, _id, { language, profile: profile ?? undefined }))
