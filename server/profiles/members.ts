import type { MemberState } from '../../src/core/types/accountProfile.ts'
import { toAddressKey } from '../accounts/account.ts'
import { refuse } from '../base/refusal.ts'
import { now } from '../base/time.ts'
import { remember } from './past.ts'
import { isActive, type Member, type Profile, profiles } from './profile.ts'

type Step = 'invite' | 'accept' | 'decline' | 'leave' | 'remove'

/** The states between which each step leads; from any other the step is refused. */
const NEXT_STATES: Record<Step, Partial<Record<MemberState, MemberState>>> = {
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

/** A wiped account's entry stays; whoever uses the address now is somebody else. */
export const memberByAddress = (profile: Profile, address: string) =>
  profile.members.find(
    (member) =>
      toAddressKey(member.emailAddress) === toAddressKey(address) &&
      !member.state.endsWith('AccountWiped'),
  )

/** Stores the profile with one entry changed. */
export function putMember(profile: Profile, before: Member, after: Member): Profile {
  const members = profile.members.map((member) => (member === before ? after : member))
  const changed = { ...profile, members, modifiedAt: now() }
  profiles.put(changed)
  return changed
}

/** Takes a member one step on, with whatever else the step brings. */
export function stepMember(
  profile: Profile,
  member: Member,
  step: Step,
  changes: Partial<Member> = {},
): Profile {
  const state = NEXT_STATES[step][member.state] ?? refuse('Not allowed')
  if (member.userId && isActive(member) && state !== 'Accepted') remember(profile, member.userId)
  return putMember(profile, member, {
    ...member,
    state,
    ...(state === 'Accepted' && { joinedAt: now() }),
    ...changes,
  })
}
