import { toLanguage } from '../../src/core/constants/languages.ts'
import type { Account } from '../accounts/account.ts'
import { createOnce } from '../base/createOnce.ts'
import type { Extensions } from '../base/extensions.ts'
import { acceptDeletion, isRepeatedDeletion } from '../base/fieldTimes.ts'
import { refuse } from '../base/refusal.ts'
import type { Input } from '../base/schemaTypes.ts'
import { readableProfile, readableProfiles } from './access.ts'
import { deleteProfile } from './deletion.ts'
import { personIn } from './past.ts'
import { type Member, memberOf, profiles } from './profile.ts'
import { answerInvitation, invite, joinWithLink, leaveProfile, removeMember } from './sharing.ts'
import { describeProfileTypes } from './types.ts'
import { toMember, toProfile } from './views.ts'
import { createProfile, type ProfileChange, updateProfile } from './write.ts'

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

export const profileTypeOperations = {
  getAccountProfileTypes: ({ language }: { language: string }) =>
    describeProfileTypes(toLanguage(language)),
}

export const profileOperations = {
  getAccountProfilesByUserId({ userId }: { userId: string }, caller: Account) {
    if (userId !== caller._id) refuse('Not allowed')
    return readableProfiles(caller).map(toProfile)
  },

  getAccountProfileMembersShared(
    { accountProfileId }: { accountProfileId: string },
    caller: Account,
  ) {
    const profile = readableProfile(caller, accountProfileId)
    return profile.members.map((member) => {
      const { name, picture } = personIn(profile, member.userId)
      return {
        ...toMember(member, profile),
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
    const create = (id: string) => createProfile(caller, accountProfile, id)
    return toProfile(createOnce(profiles, caller._id, extensions, create))
  },

  updateAccountProfile: (change: ProfileChange, caller: Account, extensions: Extensions = {}) =>
    toProfile(updateProfile(caller, change, extensions)),

  removeAccountProfile(
    { _id }: { _id?: string | null },
    caller: Account,
    extensions: Extensions = {},
  ) {
    const profile = profiles.get(_id)
    if (!profile && _id && isRepeatedDeletion(_id, extensions)) return { _id, isSuccess: true }
    const member = profile && memberOf(profile, caller._id)
    if (!member) refuse('accountProfile not found')
    if (member.role !== 'Owner') refuse('Not allowed')
    acceptDeletion(profile._id, extensions)
    deleteProfile(profile)
    return { _id, isSuccess: true }
  },

  addAccountProfilePartner({ accountProfileId, emailAddr }: Partner, caller: Account) {
    invite(caller, accountProfileId, emailAddr)
    return { _id: accountProfileId, isSuccess: true }
  },

  removeAccountProfilePartner(args: Partner, caller: Account) {
    const { accountProfileId, memberId, emailAddr: address } = args
    removeMember(caller, accountProfileId, { memberId, address })
    return { _id: accountProfileId, isSuccess: true }
  },

  leaveAccountProfilePartner({ accountProfileId }: Partner, caller: Account) {
    leaveProfile(caller, accountProfileId)
    return { _id: accountProfileId, isSuccess: true }
  },

  acceptAccountProfileInvitation: ({ accountProfileId }: Partner, caller: Account) =>
    toMember(answerInvitation(caller, accountProfileId, 'accept')),

  declineAccountProfileInvitation: ({ accountProfileId }: Partner, caller: Account) =>
    toMember(answerInvitation(caller, accountProfileId, 'decline')),

  joinAccountProfilePartnerWithToken: (
    { token, emailAddr }: { token: string; emailAddr: string },
    caller: Account,
  ) => toProfile(joinWithLink(caller, token, emailAddr)),
}
