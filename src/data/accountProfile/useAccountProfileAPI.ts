/*
 * Gives components one access point to the profile functions, which are plain functions outside
 * React. The hook reads the database, the user and the selected profile from context and store,
 * and binds them to the functions that need them as arguments. Functions that need none of these
 * are passed on unchanged.
 */
import type { PickedImage } from '@/components/ImagePicker/pickImage'
import { useRealm } from '@/core/database/RealmProvider'
import { useAppSelector } from '@/core/store/hooks'
import { getSelectedAccountProfile } from '@/core/store/selectors/accountProfile'
import { getUserInfo } from '@/core/store/selectors/user'
import type {
  AccountProfile,
  AccountProfileCurrency,
  ProfileChanges,
} from '@/core/types/accountProfile'
import { useCommonFunction } from '@/data/shared/useCommonFunction'
import {
  changeProfile,
  changeProfileCurrencies,
  changeProfilePicture,
  deleteProfile,
} from './changeProfile'
import { getAccountProfilesByUserId } from './getAccountProfilesByUserId'
import {
  acceptAccountProfileInvitation,
  declineAccountProfileInvitation,
  type InvitationLink,
  joinAccountProfilePartnerWithToken,
} from './invitations'
import { isOwner } from './membership'
import { navigateCongratulation } from './navigateCongratulation'
import {
  addAccountProfilePartner,
  leaveAccountProfilePartner,
  removeAccountProfilePartner,
} from './partners'
import * as device from './profileOnDevice'
import { addNewPremiumProfile } from './profileOnServer'

/**
 * Returns functions that change profiles and their members, by default those of the selected profile. If a request
 * fails, they show an error message and do not reject.
 */
export function useAccountProfileAPI() {
  const realm = useRealm()
  const userId = useAppSelector(getUserInfo)?._id
  const selectedProfile = useAppSelector(getSelectedAccountProfile)
  const { closeChatScreen } = useCommonFunction()

  // Nothing here is memoized explicitly, so do not rely on a stable identity of this object or its
  // arrow functions in effect dependencies. `isProfileOwner` is false while no profile is
  // selected.
  return {
    isProfileOwner: Boolean(selectedProfile && isOwner(selectedProfile, userId)),
    getAccountProfilesByUserId: (id: string) => getAccountProfilesByUserId(realm, id),

    createAccountProfileRealm: (profile: device.NewLocalProfile) =>
      device.createAccountProfileRealm(realm, profile),
    createAccountProfileAndDefaultPinPage: () =>
      device.createAccountProfileAndDefaultPinPage(realm),

    // The caller names the profile for this and the next three functions, so it need not be the
    // selected one.
    changeProfile: (profile: AccountProfile, changes: ProfileChanges) =>
      changeProfile(realm, profile, changes),
    changeCurrencies: (profile: AccountProfile, currencies: AccountProfileCurrency[]) =>
      changeProfileCurrencies(realm, profile, currencies),
    changePicture: (profile: AccountProfile, image: PickedImage) =>
      changeProfilePicture(realm, profile, image),
    deleteProfile: (profile: AccountProfile) => deleteProfile(realm, profile),

    addNewPremiumProfile,
    navigateCongratulation,

    addAccountProfilePartner,
    removeAccountProfilePartner,
    // Without an id, `undefined` is passed on and the selected profile is the one to leave.
    leaveAccountProfilePartner: (id?: string) => leaveAccountProfilePartner(realm, id),
    acceptAccountProfileInvitation,
    declineAccountProfileInvitation,
    // Joining happens outside React, where hooks cannot be called, so the function that closes the
    // chat is handed in.
    joinAccountProfilePartnerWithToken: (link: InvitationLink) =>
      joinAccountProfilePartnerWithToken(link, closeChatScreen),
  }
}
