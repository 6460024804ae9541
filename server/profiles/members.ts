import type { MemberState } from '../../src/core/types/accountProfile.ts'
import { toAddressKey } from '../accounts/account.ts'
import { refuse } from '../base/refusal.ts'
import { now } from '../base/time.ts'
import { isActiveMember, type Member, type Profile, profiles } from './profile.ts'
import { storeProfileSnapshot } from './snapshots.ts'

type MemberAction = 'invite' | 'accept' | 'decline' | 'leave' | 'remove'

/**
 * The states before and after each action. For example, a declined invitation becomes pending when the member
 * is invited again. Other combinations are refused.
 */
const NEXT_STATES: Record<MemberAction, Partial<Record<MemberState, MemberState>>> = {
  invite: {
    Pending: 'Pending',
    Declined: 'Pending',
    Removed: 'Pending',
    Leaved: 'PendingFormer',
    RemovedFormer: 'PendingFormer',
    PendingFormer: 'PendingFormer',
    DeclinedFormer: 'PendingFormer',
  },
  accept: { Pending: 'Accepted', PendingFormer: 'Accepted' },
  decline: { Pending: 'Declined', PendingFormer: 'DeclinedFormer' },
  leave: { Accepted: 'Leaved' },
  remove: {
    Pending: 'Removed',
    Declined: 'Removed',
    Accepted: 'RemovedFormer',
    Leaved: 'RemovedFormer',
    PendingFormer: 'RemovedFormer',
    DeclinedFormer: 'RemovedFormer',
    AccountWiped: 'RemovedAccountWiped',
  },
}

/**
 * Finds a member by email address. Ignores deleted accounts, because a
 * new user may have signed up with the same address.
 */
export const findMemberByAddress = (profile: Profile, address: string) =>
  profile.members.find(
    (member) =>
      toAddressKey(member.emailAddress) === toAddressKey(address) &&
      !member.state.endsWith('AccountWiped'),
  )

/** Replaces a member of a profile, and stores the profile. */
export function replaceMember(profile: Profile, before: Member, after: Member): Profile {
  const members = profile.members.map((member) => (member === before ? after : member))
  const changed = { ...profile, members, modifiedAt: now() }
  profiles.put(changed)
  return changed
}

/**
 * Changes the state of a member after an action such as "leave". Refuses
 * actions that the current state does not allow.
 */
export function changeMemberState(
  profile: Profile,
  member: Member,
  action: MemberAction,
  changes: Partial<Member> = {},
): Profile {
  const state = NEXT_STATES[action][member.state] ?? refuse('Not allowed')
  if (member.userId && isActiveMember(member) && state !== 'Accepted')
    storeProfileSnapshot(profile, member.userId)
  return replaceMember(profile, member, {
    ...member,
    state,
    ...(state === 'Accepted' && { joinedAt: now() }),
    ...changes,
  })
}
