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
import { runWithLoadingOverlay } from '@/data/shared/runWithLoadingOverlay'
import { removeProfileRealm, updateAccountProfileTrial } from './profileOnDevice'
import { removePremiumProfile, updateAccountProfile } from './profileOnServer'

/** Changes settings of a profile on the device or on the server. Returns whether they were saved. */
export const changeProfile = (
  realm: Database,
  { _id, profileType }: AccountProfile,
  changes: ProfileChanges,
) =>
  profileType === 'PERSONAL'
    ? updateAccountProfileTrial(realm, changes, _id)
    : updateAccountProfile(changes, _id)

/** Changes the currencies of a profile. Shows the loading overlay while the server saves them. */
export function changeProfileCurrencies(
  realm: Database,
  profile: AccountProfile,
  currencies: AccountProfileCurrency[],
) {
  const change = () => changeProfile(realm, profile, { currencies })
  return profile.profileType === 'PERSONAL' ? change() : runWithLoadingOverlay(change)
}

/** Deletes a profile from the device or from the server. Returns whether it was deleted. */
export const deleteProfile = (realm: Database, { _id, profileType }: AccountProfile) =>
  profileType === 'PERSONAL' ? removeProfileRealm(realm, _id) : removePremiumProfile(_id)

/** Uploads a picture and makes it the profile's avatar. Returns whether it was saved. */
export async function changeProfilePicture(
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
    // Ignore errors, because the system deletes temporary files by itself.
    deletePhoto(thumbnailUri).catch(() => undefined)
  }
}
