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
import { editUser } from './editUser'
import { guestNameIn, nameGuestProfile } from './guestNames'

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
  const isGuest = user._id === trialUserId
  const guestName =
    isGuest && language ? guestNameIn(language, user.profile?.name ?? '') : undefined
  // The copy leaves out the fields that stay as they are.
  const profile = plainCopy({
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
    await keepGuest(realm, changed)
    if (language && !user.language) await nameGuestProfile(realm, language)
    return
  }
  await editUser(user._id, 'user', { language, ...profile })
}

async function keepGuest(realm: Database, { _id, language, profile }: UserInfo) {
  const changed = { language, profile: profile ?? undefined }
  await realm.write(() => realm.update(UserCollection, _id, changed))
}
