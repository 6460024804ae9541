/*
 * Connects the API operations on profiles to the functions that carry them out. Each operation
 * unpacks its arguments, passes on the calling account, and turns the result into a view or a
 * short success answer. Most rules about who may do what are enforced in the called functions, but
 * listing and deleting profiles are checked here. Refusals end an operation at once, so the code
 * after a check can rely on it.
 */
import { toSupportedLanguage } from '../../src/core/constants/languages.ts'
import type { Account } from '../accounts/account.ts'
import { createRecordOnce } from '../base/createRecordOnce.ts'
import type { Extensions } from '../base/extensions.ts'
import { isRepeatedDeletion, markAsDeleted } from '../base/fieldTimes.ts'
import { refuse } from '../base/refusal.ts'
import type { Input } from '../base/schemaTypes.ts'
import { findReadableProfiles, requireReadableProfile } from './access.ts'
import { deleteProfile } from './deleteProfile.ts'
import { getProfileTypes } from './getProfileTypes.ts'
import { findMember, type Member, profiles } from './profile.ts'
import { createProfile, type ProfileChange, updateProfile } from './saveProfile.ts'
import {
  answerInvitation,
  inviteMember,
  joinProfileWithLink,
  leaveProfile,
  removeMember,
} from './sharing.ts'
import { getVisibleNameAndPicture } from './snapshots.ts'
import { toMemberView, toProfileView } from './toProfileView.ts'

/**
 * The order of the checks matters. An owner who looks at their own entry gets 'You', not 'Owner'.
 * An invited user without an account has a null userId, and is judged by the inviter alone.
 */
function getRelationship(member: Member, caller: Account) {
  if (member.userId === caller._id) return 'You'
  if (member.role === 'Owner') return 'Owner'
  return member.inviterId === caller._id ? 'SharedByYou' : 'SharedByOthers'
}

interface Partner {
  accountProfileId: string
  emailAddr: string
  memberId?: string | null
}

/**
 * Kept apart from the operations below, which all take the calling account. This one needs only a
 * language.
 */
export const profileTypeOperations = {
  getAccountProfileTypes: ({ language }: { language: string }) =>
    getProfileTypes(toSupportedLanguage(language)),
}

export const profileOperations = {
  getAccountProfilesByUserId({ userId }: { userId: string }, caller: Account) {
    // The id in the request selects nothing. It only has to match the caller, whose account is
    // then used for the search.
    if (userId !== caller._id) refuse('Not allowed')
    return findReadableProfiles(caller).map(toProfileView)
  },

  getAccountProfileMembersShared(
    { accountProfileId }: { accountProfileId: string },
    caller: Account,
  ) {
    const profile = requireReadableProfile(caller, accountProfileId)
    return profile.members.map((member) => {
      const { name, picture } = getVisibleNameAndPicture(profile, member.userId)
      return {
        ...toMemberView(member, profile),
        userProfileName: name,
        userProfileAvatar: picture,
        inviterId: member.inviterId,
        relationShip: getRelationship(member, caller),
      }
    })
  },

  addPremiumAccountProfile: (
    { accountProfile }: { accountProfile: Input<'AccountProfileInput'> },
    caller: Account,
    extensions: Extensions,
  ) => {
    // The id comes from createRecordOnce, so that a repeated request leads to the same profile
    // instead of a second one.
    const create = (id: string) => createProfile(caller, accountProfile, id)
    return toProfileView(createRecordOnce(profiles, caller._id, extensions, create))
  },

  updateAccountProfile: (change: ProfileChange, caller: Account, extensions: Extensions = {}) =>
    toProfileView(updateProfile(caller, change, extensions)),

  removeAccountProfile(
    { _id }: { _id?: string | null },
    caller: Account,
    extensions: Extensions = {},
  ) {
    const profile = profiles.get(_id)
    // Must come before the refusal below. If the answer to a successful deletion was lost, the
    // repeated request finds no profile, but still has to succeed.
    if (!profile && _id && isRepeatedDeletion(_id, extensions)) return { _id, isSuccess: true }
    const member = profile && findMember(profile, caller._id)
    // A caller who is not a member gets the same answer as for a profile that does not exist.
    if (!member) refuse('accountProfile not found')
    if (member.role !== 'Owner') refuse('Not allowed')
    markAsDeleted(profile._id, extensions)
    deleteProfile(profile)
    return { _id, isSuccess: true }
  },

  addAccountProfilePartner({ accountProfileId, emailAddr }: Partner, caller: Account) {
    inviteMember(caller, accountProfileId, emailAddr)
    return { _id: accountProfileId, isSuccess: true }
  },

  removeAccountProfilePartner(args: Partner, caller: Account) {
    const { accountProfileId, memberId, emailAddr: address } = args
    // The member id takes precedence. The address is used if the id is missing or matches nobody.
    removeMember(caller, accountProfileId, { memberId, address })
    return { _id: accountProfileId, isSuccess: true }
  },

  leaveAccountProfilePartner({ accountProfileId }: Partner, caller: Account) {
    leaveProfile(caller, accountProfileId)
    return { _id: accountProfileId, isSuccess: true }
  },

  acceptAccountProfileInvitation: ({ accountProfileId }: Partner, caller: Account) =>
    toMemberView(answerInvitation(caller, accountProfileId, 'accept')),

  declineAccountProfileInvitation: ({ accountProfileId }: Partner, caller: Account) =>
    toMemberView(answerInvitation(caller, accountProfileId, 'decline')),

  joinAccountProfilePartnerWithToken: (
    { token, emailAddr }: { token: string; emailAddr: string },
    caller: Account,
  ) => toProfileView(joinProfileWithLink(caller, token, emailAddr)),
}
