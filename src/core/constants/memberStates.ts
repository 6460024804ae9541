/** The states of a member who is no longer, or not yet, in the profile. */
export const accountProfileShareState =
  'Pending-Declined-Removed-Leaved-PendingFormer-DeclinedFormer-RemovedFormer-AccountWiped-RemovedAccountWiped'

const outOfProfile = new Set(accountProfileShareState.split('-'))

/** A member without a state is an active one. */
export function isOutOfProfile(state: string | null | undefined): boolean {
  return outOfProfile.has(state ?? '')
}
