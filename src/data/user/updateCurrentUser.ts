import { trialUserId } from '@/core/constants/guest'
import type { Language } from '@/core/constants/languages'
import { UserCollection } from '@/core/database/collections/UserCollection'
import type { Database } from '@/core/database/Database'
import { SessionEndedError } from '@/core/server/SessionEndedError'
import { uploadPhoto } from '@/core/server/useAwsUtils'
import { deepClone } from '@/core/store/deepClone'
import { getUserInfo } from '@/core/store/selectors/user'
import { updateUserInfo } from '@/core/store/slices/user'
import { store } from '@/core/store/store'
import type { UserInfo } from '@/core/types/user'
import { editAccount } from './editAccount'
import { translateGuestName, translateGuestProfileName } from './guestNames'

export interface UserChanges {
  name?: string
  language?: Language
  /** The content of a new picture. */
  imgBase64?: string
  latestActiveAccountProfileId?: string
}

/** Changes the signed-in user's data. The app shows the new values immediately. Rejects if they cannot be saved. */
export async function updateCurrentUser(
  realm: Database,
  { name, language, imgBase64, latestActiveAccountProfileId }: UserChanges,
) {
  const userId = getUserInfo(store.getState())?._id
  const picture = imgBase64 ? await uploadPhoto(imgBase64, 'USER_PICTURE') : undefined
  // Read the user again. During the upload, the user may have made another change, or another user may have signed in.
  const user = getUserInfo(store.getState())
  if (!user || user._id !== userId) throw new SessionEndedError()
  const isGuest = user._id === trialUserId
  const guestName =
    isGuest && language ? translateGuestName(language, user.profile?.name ?? '') : undefined
  // `deepClone` omits undefined fields, so that these keep their stored values.
  const profile = deepClone({
    name: name || guestName,
    profile_pic: picture,
    latestActiveAccountProfileId,
  })
  const changed = {
    ...user,
    language: language ?? user.language,
    profile: { ...user.profile, ...profile },
  }
  store.dispatch(updateUserInfo(changed))
  if (isGuest) {
    await saveGuest(realm, changed)
    if (language && !user.language) await translateGuestProfileName(realm, language)
    return
  }
  await editAccount(user._id, 'user', { language, ...profile })
}

async function saveGuest(realm: Database, { _id, language, profile }: UserInfo) {
  const changed = { language, profile: profile ?? undefined }
  await realm.write(() => realm.update(UserCollection, _id, changed))
}
