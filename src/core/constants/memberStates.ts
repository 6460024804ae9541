/** The states of members who have not joined the profile yet, or have left it. */
export const accountProfileShareState =
  'Pending-Declined-Removed-Leaved-PendingFormer-DeclinedFormer-RemovedFormer-AccountWiped-RemovedAccountWiped'

const inactiveStates = new Set(accountProfileShareState.split('-'))

/** Whether a member has not joined the profile yet, or has left it. Active members have no state. */
export function isInactiveMember(memberState: string | null | undefined): boolean {
  return inactiveStates.has(memberState ?? '')
}

const neverJoinedStates = new Set(['Pending', 'Declined', 'Removed'])

/** Whether a member is or was active in the profile, and may therefore appear in its transactions. */
export function hasEverJoined(memberState: string | null | undefined): boolean {
  return !neverJoinedStates.has(memberState ?? '')
}

const removedStates = new Set(['Removed', 'Leaved', 'RemovedFormer', 'RemovedAccountWiped'])

/** Whether a member is listed in the profile and counts towards its limit. Invited members count too. */
export function isListedMember(memberState: string | null | undefined): boolean {
  return !removedStates.has(memberState ?? '')
}

/** The maximum number of members in a profile, including the owner. */
export const MAX_MEMBER_SHARING = 10
