import { trialUserId } from '@/core/constants/guest'
import type { Language } from '@/core/constants/languages'
import { UserCollection } from '@/core/database/collections/UserCollection'
import type { Database } from '@/core/database/Database'
import { SessionOverError } from '@/core/server/SessionOverError'
import { uploadPhoto } from '@/core/server/useAwsUtils'
import { plainCopy } from '@/core/store/plainCopy'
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
  { name, language, imgBase64, latestActiveAccountProfileId }: UserChanges,
) {
  const changerId = getUserInfo(store.getState())?._id
  const picture = imgBase64 ? await uploadPhoto(imgBase64, 'USER_PICTURE') : undefined
  // While the picture was on its way another change may have come in, or another person.
  const user = getUserInfo(store.getState())
  if (!user || user._id !== changerId) throw new SessionOverError()
  // Without the fields that stay as they are.
  const changes = plainCopy({
    language,
    profile: { name: name || undefined, profile_pic: picture, latestActiveAccountProfileId },
  })
  const change = <Former extends Pick<UserInfo, 'profile'>>(former: Former) => ({
    ...former,
    ...changes,
    profile: { ...former.profile, ...changes.profile },
  })
  const changed = change(user)
  if (user._id === trialUserId) {
    store.dispatch(updateUserInfo(changed))
    await keepGuest(realm, changed)
  } else {
    store.dispatch(updateUserInfo({ ...changed, unsent: change(user.unsent ?? {}) }))
    await sendOrKeep()
  }
}

/** Without a connection the changes wait for one, which is no failure. */
async function sendOrKeep() {
  try {
    await sendUserChanges()
  } catch (error) {
    if (!getUserInfo(store.getState())?.unsent) throw error
    LoggerService({ funcName: 'changeUser.sendOrKeep', text: error })
  }
}

const keepGuest = (realm: Database, { _id, language, profile }: UserInfo) =>
  realm.write(() => realm.update(UserCollection, _id, { language, profile: profile ?? undefined }))
