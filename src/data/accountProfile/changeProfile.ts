import type { PickedImage } from '@/components/ImagePicker/pickImage'
import type { Database } from '@/core/database/Database'
import { deletePhoto } from '@/core/platform/photos'
import { uploadPhoto } from '@/core/server/useAwsUtils'
import type {
  AccountProfile,
  AccountProfileCurrency,
  ProfileChanges,
} from '@/core/types/accountProfile'
import { reportFailure } from '@/data/shared/reportFailure'
import { underLoadingOverlay } from '@/data/shared/underLoadingOverlay'
import { removeProfileRealm, updateAccountProfileTrial } from './profileOnDevice'
import { removePremiumProfile, updateAccountProfile } from './profileOnServer'

/** Changes the given fields where the profile lives; answers whether they are kept. */
export const changeProfile = (
  realm: Database,
  { _id, profileType }: AccountProfile,
  changes: ProfileChanges,
) =>
  profileType === 'PERSONAL'
    ? updateAccountProfileTrial(realm, changes, _id)
    : updateAccountProfile(changes, _id)

/** Like `changeProfile`; nobody goes on while a server is thinking about it. */
export function changeCurrencies(
  realm: Database,
  profile: AccountProfile,
  currencies: AccountProfileCurrency[],
) {
  const change = () => changeProfile(realm, profile, { currencies })
  return profile.profileType === 'PERSONAL' ? change() : underLoadingOverlay(change)
}

/** Deletes the profile where it lives; answers whether it is gone. */
export const deleteProfile = (realm: Database, { _id, profileType }: AccountProfile) =>
  profileType === 'PERSONAL' ? removeProfileRealm(realm, _id) : removePremiumProfile(_id)

/** Gives the profile a new picture, also when another one has been selected by the time it is up. */
export async function changePicture(
  realm: Database,
  profile: AccountProfile,
  { thumbnailUri, imgBase64 }: PickedImage,
) {
  try {
    const avatar = await uploadPhoto(imgBase64, 'ACCOUNT_PROFILE_PICTURE')
    return await changeProfile(realm, profile, { avatar })
  } catch (error) {
    reportFailure('ProfileSettings.onSetImageUri', error)
    return false
  } finally {
    // A file that cannot be deleted goes when the system tidies up.
    deletePhoto(thumbnailUri).catch(() => undefined)
  }
}
