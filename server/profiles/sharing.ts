import { fillsPlace, MAX_MEMBER_SHARING } from '../../src/core/constants/memberStates.ts'
import { type Account, accounts, toAddressKey } from '../accounts/account.ts'
import { refuse } from '../base/refusal.ts'
import { tellOfDeparture, tellRemovedMember } from '../chat/departureNotices.ts'
import {
  closeInvitations,
  deliverInvitation,
  isDelivered,
  tellOfAnswer,
  tellOfInvitation,
} from '../chat/invitationNotices.ts'
import { endLinks, findLink, mailLink, redeemLink } from '../mails/links.ts'
import { createDefaultPins } from '../pins/pins.ts'
import { readableProfile, writableProfile } from './access.ts'
import { memberByAddress, stepMember } from './members.ts'
import { isActive, type Member, memberOf, type Profile, profiles } from './profile.ts'

/** Whether an invitation can be sent to an address. In its link, the excluded characters would end the address. */
const isInvitable = (address: string) => /^[^\s@/&?#]+@[^\s@/&?#]+$/.test(address)

export function invite(inviter: Account, profileId: string, given: string): void {
  const profile = writableProfile(inviter, profileId)
  const address = given.trim()
  if (profile.profileType === 'PERSONAL_PREMIUM' || !isInvitable(address)) refuse('Bad request')

  const existing = memberByAddress(profile, address)
  const invited: Member = existing ?? {
    userId: null,
    emailAddress: address,
    role: 'Member',
    state: 'Pending',
    inviterId: inviter._id,
    joinedAt: null,
  }
  const members = existing ? profile.members : [...profile.members, invited]
  const others = members.filter((member) => member !== invited && fillsPlace(member.state))
  if (others.length >= MAX_MEMBER_SHARING) refuse('Not allowed')

  // Members may remove users whom they have invited. A repeated invitation must not take this right from the
  // first inviter.
  const inviterId = invited.state.startsWith('Pending') ? invited.inviterId : inviter._id
  const changed = stepMember({ ...profile, members }, invited, 'invite', { inviterId })
  closeInvitations(changed, toAddressKey(address))
  mailLink('invitation', address, changed._id)
  tellOfInvitation(changed, inviter, address)
}

function addMember(profile: Profile, member: Member, account: Account): Profile {
  const changed = stepMember(profile, member, 'accept', {
    userId: account._id,
    emailAddress: account.address,
  })
  createDefaultPins(account._id, changed)
  return changed
}

/** Lets a former member rejoin as the same member, even if another address was invited. */
function restoreMember(profile: Profile, invited: Member, own: Member, account: Account): Profile {
  if (own === invited) return addMember(profile, own, account)
  const reinvited = stepMember(stepMember(profile, invited, 'remove'), own, 'invite')
  return addMember(reinvited, memberOf(reinvited, account._id) ?? own, account)
}

function closeInvitation(profile: Profile, address: string): void {
  endLinks('invitation', address, profile._id)
  closeInvitations(profile, toAddressKey(address))
}

/**
 * Accepts or declines an invitation. Refuses accounts whose address was not verified. Repeating the same answer
 * changes nothing.
 */
export function answerInvitation(
  account: Account,
  profileId: string,
  answer: 'accept' | 'decline',
): Member {
  const profile = profiles.get(profileId)
  if (!profile || !account.isVerified) refuse('Not allowed')
  const member = memberOf(profile, account._id) ?? memberByAddress(profile, account.address)
  if (!member) refuse('Not allowed')
  const isAnswered = answer === 'accept' ? isActive(member) : member.state.startsWith('Declined')
  if (isAnswered) return member

  const changed =
    answer === 'accept'
      ? addMember(profile, member, account)
      : stepMember(profile, member, 'decline')
  tellOfAnswer(changed, account, answer === 'accept' ? 'accepted' : 'declined')
  closeInvitation(changed, account.address)
  return memberByAddress(changed, account.address) ?? member
}

/**
 * Adds a user who has the link of an invitation to the profile. The user may have another address than the
 * invited one.
 */
export function joinWithLink(account: Account, token: string, address: string): Profile {
  const link = findLink('invitation', token)
  const profile = profiles.get(link.subjectId)
  const invited = profile && memberByAddress(profile, address)
  if (!invited || link.addressKey !== toAddressKey(address)) refuse('Not allowed')

  const own = memberOf(profile, account._id)
  // Does not use up the link, so that the invited user can still join.
  if (own && isActive(own)) return profile
  redeemLink('invitation', token)
  const changed = own
    ? restoreMember(profile, invited, own, account)
    : addMember(profile, invited, account)
  tellOfAnswer(changed, account, 'accepted')
  closeInvitation(changed, address)
  return changed
}

export function removeMember(
  remover: Account,
  profileId: string,
  { memberId, address }: { memberId?: string | null; address: string },
): void {
  const profile = writableProfile(remover, profileId)
  const member =
    (memberId && memberOf(profile, memberId)) ||
    memberByAddress(profile, address) ||
    refuse('Not found')
  const isOwner = memberOf(profile, remover._id)?.role === 'Owner'
  const canRemove = isOwner || member.inviterId === remover._id
  if (!canRemove || member.role === 'Owner') refuse('Not allowed')
  // Another member was faster, or the app repeats the request because the answer was lost.
  if (member.state.startsWith('Removed')) return

  const changed = stepMember(profile, member, 'remove')
  closeInvitation(changed, member.emailAddress)
  tellOfDeparture(changed, remover, member, 'removed')
  if (isActive(member)) tellRemovedMember(changed, remover, member)
}

export function leaveProfile(account: Account, profileId: string): void {
  const profile = readableProfile(account, profileId)
  const member = memberOf(profile, account._id) ?? refuse('Not allowed')
  if (member.role === 'Owner') refuse('Not allowed')
  if (member.state === 'Leaved') return
  const changed = stepMember(profile, member, 'leave')
  tellOfDeparture(changed, account, member, 'left')
}

/** Delivers invitations that were sent before the user had an account with this address. */
export function deliverWaitingInvitations(account: Account): void {
  for (const profile of profiles.find({})) {
    const member = memberByAddress(profile, account.address)
    const inviter = accounts.get(member?.inviterId)
    if (!member?.state.startsWith('Pending') || !inviter || isDelivered(profile, account)) continue
    deliverInvitation(profile, inviter, account)
  }
}
