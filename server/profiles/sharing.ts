import { isListedMember, MAX_MEMBER_SHARING } from '../../src/core/constants/memberStates.ts'
import { type Account, accounts, toAddressKey } from '../accounts/account.ts'
import { refuse } from '../base/refusal.ts'
import { notifyMembersOfDeparture, notifyRemovedMember } from '../chat/departureNotices.ts'
import {
  deliverInvitation,
  disableInvitations,
  isInvitationDelivered,
  notifyMembersOfInvitation,
  notifyOfInvitationAnswer,
} from '../chat/invitationNotices.ts'
import { findLink, redeemLink, revokeLinks, sendLinkByMail } from '../mails/mailLinks.ts'
import { createDefaultPins } from '../pins/pins.ts'
import { requireReadableProfile, requireWritableProfile } from './access.ts'
import { changeMemberState, findMemberByAddress } from './members.ts'
import { findMember, isActiveMember, type Member, type Profile, profiles } from './profile.ts'

/**
 * Whether an address can be invited. The address is part of the
 * invitation link, where characters such as "?" would cut it off.
 */
const isInvitable = (address: string) => /^[^\s@/&?#]+@[^\s@/&?#]+$/.test(address)

export function inviteMember(inviter: Account, profileId: string, enteredAddress: string): void {
  const profile = requireWritableProfile(inviter, profileId)
  const address = enteredAddress.trim()
  if (profile.profileType === 'PERSONAL_PREMIUM' || !isInvitable(address)) refuse('Bad request')

  const existing = findMemberByAddress(profile, address)
  const invited: Member = existing ?? {
    userId: null,
    emailAddress: address,
    role: 'Member',
    state: 'Pending',
    inviterId: inviter._id,
    joinedAt: null,
  }
  const members = existing ? profile.members : [...profile.members, invited]
  const others = members.filter((member) => member !== invited && isListedMember(member.state))
  if (others.length >= MAX_MEMBER_SHARING) refuse('Not allowed')

  // Members may remove users whom they have invited. If another member invites the same user again, the first
  // inviter keeps this right.
  const inviterId = invited.state.startsWith('Pending') ? invited.inviterId : inviter._id
  const changed = changeMemberState({ ...profile, members }, invited, 'invite', { inviterId })
  disableInvitations(changed, toAddressKey(address))
  sendLinkByMail('invitation', address, changed._id)
  notifyMembersOfInvitation(changed, inviter, address)
}

function addMember(profile: Profile, member: Member, account: Account): Profile {
  const changed = changeMemberState(profile, member, 'accept', {
    userId: account._id,
    emailAddress: account.address,
  })
  createDefaultPins(account._id, changed)
  return changed
}

/** Reactivates a former member instead of adding the same user twice, even if another address was invited. */
function restoreMember(profile: Profile, invited: Member, own: Member, account: Account): Profile {
  if (own === invited) return addMember(profile, own, account)
  const reinvited = changeMemberState(changeMemberState(profile, invited, 'remove'), own, 'invite')
  return addMember(reinvited, findMember(reinvited, account._id) ?? own, account)
}

function closeInvitation(profile: Profile, address: string): void {
  revokeLinks('invitation', address, profile._id)
  disableInvitations(profile, toAddressKey(address))
}

/**
 * Accepts or declines an invitation. Refuses accounts with an unverified address. Repeating an answer has no effect.
 */
export function answerInvitation(
  account: Account,
  profileId: string,
  answer: 'accept' | 'decline',
): Member {
  const profile = profiles.get(profileId)
  if (!profile || !account.isVerified) refuse('Not allowed')
  const member = findMember(profile, account._id) ?? findMemberByAddress(profile, account.address)
  if (!member) refuse('Not allowed')
  const isAnswered =
    answer === 'accept' ? isActiveMember(member) : member.state.startsWith('Declined')
  if (isAnswered) return member

  const changed =
    answer === 'accept'
      ? addMember(profile, member, account)
      : changeMemberState(profile, member, 'decline')
  notifyOfInvitationAnswer(changed, account, answer === 'accept' ? 'accepted' : 'declined')
  closeInvitation(changed, account.address)
  return findMemberByAddress(changed, account.address) ?? member
}

/**
 * Adds the user who has opened an invitation link to the profile. The user's address can differ from the invited one.
 */
export function joinProfileWithLink(account: Account, token: string, address: string): Profile {
  const link = findLink('invitation', token)
  const profile = profiles.get(link.subjectId)
  const invited = profile && findMemberByAddress(profile, address)
  if (!invited || link.addressKey !== toAddressKey(address)) refuse('Not allowed')

  const own = findMember(profile, account._id)
  // An active member has opened the link. Keep it valid for the invited user.
  if (own && isActiveMember(own)) return profile
  redeemLink('invitation', token)
  const changed = own
    ? restoreMember(profile, invited, own, account)
    : addMember(profile, invited, account)
  notifyOfInvitationAnswer(changed, account, 'accepted')
  closeInvitation(changed, address)
  return changed
}

export function removeMember(
  remover: Account,
  profileId: string,
  { memberId, address }: { memberId?: string | null; address: string },
): void {
  const profile = requireWritableProfile(remover, profileId)
  const member =
    (memberId && findMember(profile, memberId)) ||
    findMemberByAddress(profile, address) ||
    refuse('Not found')
  const isOwner = findMember(profile, remover._id)?.role === 'Owner'
  const canRemove = isOwner || member.inviterId === remover._id
  if (!canRemove || member.role === 'Owner') refuse('Not allowed')
  // The member was already removed by another member, or by an earlier attempt of this request.
  if (member.state.startsWith('Removed')) return

  const changed = changeMemberState(profile, member, 'remove')
  closeInvitation(changed, member.emailAddress)
  notifyMembersOfDeparture(changed, remover, member, 'removed')
  if (isActiveMember(member)) notifyRemovedMember(changed, remover, member)
}

export function leaveProfile(account: Account, profileId: string): void {
  const profile = requireReadableProfile(account, profileId)
  const member = findMember(profile, account._id) ?? refuse('Not allowed')
  if (member.role === 'Owner') refuse('Not allowed')
  if (member.state === 'Leaved') return
  const changed = changeMemberState(profile, member, 'leave')
  notifyMembersOfDeparture(changed, account, member, 'left')
}

/** Delivers invitations that were sent to this address before the user verified it. */
export function deliverPendingInvitations(account: Account): void {
  for (const profile of profiles.find({})) {
    const member = findMemberByAddress(profile, account.address)
    const inviter = accounts.get(member?.inviterId)
    if (!member?.state.startsWith('Pending') || !inviter || isInvitationDelivered(profile, account))
      continue
    deliverInvitation(profile, inviter, account)
  }
}
