/*
 * Builds the chat notices for a member's departure from a profile: one for the active members, and
 * a separate one for the person who was removed. Both start from the member's `userId` and end as
 * stored chat records, which hold the event and not a finished sentence.
 */
import { type Account, accounts } from '../accounts/account.ts'
import { now } from '../base/time.ts'
import type { Member, Profile } from '../profiles/profile.ts'
import {
  createMemberEvent,
  getDistinctName,
  notifyMembers,
  toAccountRef,
  toProfileRef,
} from './memberNotices.ts'
import { storeChatRecord } from './records.ts'

/**
 * A member whose `userId` finds no account is still described, by email address and with a null
 * `_id`.
 */
const toMemberRef = (member: Member) => {
  const account = accounts.get(member.userId)
  return account
    ? toAccountRef(account)
    : { _id: null, name: '', emailAddress: member.emailAddress }
}

export function notifyMembersOfDeparture(
  profile: Profile,
  actor: Account,
  member: Member,
  event: 'removed' | 'left',
): void {
  const target = toMemberRef(member)
  const account = accounts.get(member.userId)
  // The callback ignores its reader, so each recipient gets the same news and payload.
  notifyMembers(profile, actor._id, () => ({
    news: createMemberEvent(
      event,
      actor,
      profile,
      account ? getDistinctName(profile, account) : member.emailAddress,
    ),
    payload: {
      payloadType: event === 'removed' ? 'REMOVE_PROFILE_PARTNER' : 'LEAVE_PROFILE_PARTNER',
      accountProfile: toProfileRef(profile),
      actionFrom: toAccountRef(actor),
      actionTo: target,
    },
  }))
}

/** Adds a notice to the chat of a removed member, who can still read the profile's old messages. */
export function notifyRemovedMember(profile: Profile, actor: Account, member: Member): void {
  const removed = accounts.get(member.userId)
  // Without an account there is no user to store the notice for, and a wiped account gets none.
  if (!removed || removed.isWiped) return
  storeChatRecord({
    userId: removed._id,
    accountProfileId: profile._id,
    senderId: actor._id,
    news: { event: 'removedYou', profile: profile.name, at: now() },
    payload: { payloadType: 'USER_PROFILE_DEACTIVATED' },
  })
}
