import type { PickedImage } from '@/components/ImagePicker/pickImage'
import { useRealm } from '@/core/database/RealmProvider'
import { useAppSelector } from '@/core/store/hooks'
import { getSelectedAccountProfile } from '@/core/store/selectors/accountProfile'
import { getUserInfo } from '@/core/store/selectors/user'
import type { AccountProfile, ProfileChanges } from '@/core/types/accountProfile'
import { useCommonFunction } from '@/data/shared/useCommonFunction'
import { changePicture, changeProfile, deleteProfile } from './changeProfile'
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
import { addNewPremiumProfile, removePremiumProfile, updateAccountProfile } from './profileOnServer'

/**
 * What can be done with profiles. The operations work on the profile that is selected when they are
 * called, report their failures themselves and never throw.
 */
export function useAccountProfileAPI() {
  const realm = useRealm()
  const userId = useAppSelector(getUserInfo)?._id
  const selectedProfile = useAppSelector(getSelectedAccountProfile)
  const { closeChatScreen } = useCommonFunction()

  return {
    isProfileOwner: Boolean(selectedProfile && isOwner(selectedProfile, userId)),
    getAccountProfilesByUserId: (id: string) => getAccountProfilesByUserId(realm, id),

    createAccountProfileRealm: (profile: device.NewLocalProfile) =>
      device.createAccountProfileRealm(realm, profile),
    createAccountProfileAndDefaultPinPage: () =>
      device.createAccountProfileAndDefaultPinPage(realm),
    updateAccountProfileTrial: (changes: ProfileChanges) =>
      device.updateAccountProfileTrial(realm, changes),
    removeProfileRealm: () => device.removeProfileRealm(realm),

    changeProfile: (profile: AccountProfile, changes: ProfileChanges) =>
      changeProfile(realm, profile, changes),
    changePicture: (profile: AccountProfile, image: PickedImage) =>
      changePicture(realm, profile, image),
    deleteProfile: (profile: AccountProfile) => deleteProfile(realm, profile),

    addNewPremiumProfile,
    navigateCongratulation,
    updateAccountProfile,
    removePremiumProfile,

    addAccountProfilePartner,
    removeAccountProfilePartner,
    leaveAccountProfilePartner: (id?: string) => leaveAccountProfilePartner(realm, id),
    acceptAccountProfileInvitation,
    declineAccountProfileInvitation,
    joinAccountProfilePartnerWithToken: (link: InvitationLink) =>
      joinAccountProfilePartnerWithToken(link, closeChatScreen),
  }
}
