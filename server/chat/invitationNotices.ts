/*
 * Stores invitations as chat messages, tells the profile's members about them and records the
 * answers. An invitation delivered to a user carries a key made from the profile and the address.
 * The later steps find it again by that key, to check delivery, to disable its buttons or to
 * attach the answer to its thread. The notices to members carry no key.
 */
import { type Account, findAccountByAddress } from '../accounts/account.ts'
import type { Profile } from '../profiles/profile.ts'
import { createMemberEvent, notifyMembers, toAccountRef, toProfileRef } from './memberNotices.ts'
import { chatRecords, type MessagePayload, storeChatRecord } from './records.ts'

/**
 * Profile `p1` and address key `k1` give `p1 k1`. Stored records keep this text, so a new format
 * would no longer match earlier invitations.
 */
const getInvitationKey = (profile: Profile, addressKey: string) => `${profile._id} ${addressKey}`

const createPayload = (profile: Profile, inviter: Account, to: object): MessagePayload => ({
  payloadType: 'ADD_ACCOUNT_PROFILE_PARTNER',
  accountProfile: toProfileRef(profile),
  actionFrom: toAccountRef(inviter),
  actionTo: to,
  disableAction: false,
})

/** Adds an invitation to the global chat of the invited user, who can accept or decline it there. */
export function deliverInvitation(profile: Profile, inviter: Account, invited: Account): void {
  storeChatRecord({
    userId: invited._id,
    accountProfileId: null,
    senderId: inviter._id,
    invitation: getInvitationKey(profile, invited.addressKey),
    news: createMemberEvent('invitedYou', inviter, profile),
    payload: createPayload(profile, inviter, toAccountRef(invited)),
  })
}

export function notifyMembersOfInvitation(
  profile: Profile,
  inviter: Account,
  address: string,
): void {
  const account = findAccountByAddress(address)
  // An unverified account is treated like a missing one: the members see only the address, and no
  // invitation is delivered.
  const invited = account?.isVerified ? account : undefined
  const to = invited ? toAccountRef(invited) : { _id: null, name: '', emailAddress: address }
  notifyMembers(profile, inviter._id, () => ({
    news: createMemberEvent('invited', inviter, profile, address),
    payload: createPayload(profile, inviter, to),
  }))
  if (invited) deliverInvitation(profile, inviter, invited)
}

const findInvitations = (profile: Profile, addressKey: string) =>
  chatRecords.find({ invitation: getInvitationKey(profile, addressKey) })

export const isInvitationDelivered = (profile: Profile, invited: Account) =>
  findInvitations(profile, invited.addressKey).length > 0

/**
 * Disables the buttons of all invitations to an address, for example after the user has answered one of them.
 */
export function disableInvitations(profile: Profile, addressKey: string): void {
  for (const record of findInvitations(profile, addressKey)) {
    // The copy keeps its `_id`, so it replaces the stored record, and everything except
    // `disableAction` stays as it was.
    chatRecords.put({ ...record, payload: { ...record.payload, disableAction: true } })
  }
}

/**
 * Notifies the members that a user has accepted or declined an invitation. The user receives a confirmation.
 */
export function notifyOfInvitationAnswer(
  profile: Profile,
  invitedUser: Account,
  event: 'accepted' | 'declined',
): void {
  const payload: MessagePayload = {
    payloadType: event === 'accepted' ? 'ACCEPTED_PROFILE_PARTNER' : 'DECLINED_PROFILE_PARTNER',
    accountProfile: toProfileRef(profile),
    actionFrom: toAccountRef(invitedUser),
    actionTo: toAccountRef(invitedUser),
  }
  const news = createMemberEvent(event, invitedUser, profile)
  // If no invitation was delivered, the user gets no confirmation, but the members are still
  // notified.
  const invitation = findInvitations(profile, invitedUser.addressKey).at(-1)
  if (invitation) {
    // The invitation starts its own thread, so its `_id` serves as the `headId`. The user is also
    // the sender, so the confirmation counts as read.
    storeChatRecord({
      userId: invitedUser._id,
      accountProfileId: null,
      headId: invitation._id,
      senderId: invitedUser._id,
      news,
      payload,
    })
  }
  // The answering user may be an active member by now and is skipped here, because the
  // confirmation above is their copy.
  notifyMembers(profile, invitedUser._id, (reader) =>
    reader._id === invitedUser._id ? undefined : { news, payload },
  )
}
