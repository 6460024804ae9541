/** The states of a member who is no longer, or not yet, in the profile. */
export const accountProfileShareState =
  'Pending-Declined-Removed-Leaved-PendingFormer-DeclinedFormer-RemovedFormer-AccountWiped-RemovedAccountWiped'

const outOfProfile = new Set(accountProfileShareState.split('-'))

/** A member without a state is an active one. */
export function isOutOfProfile(state: string | null | undefined): boolean {
  return outOfProfile.has(state ?? '')
}

const neverTookPart = new Set(['Pending', 'Declined', 'Removed'])

/** Who takes part in the profile or once did, and so stands in its records. */
export function hasTakenPart(state: string | null | undefined): boolean {
  return !neverTookPart.has(state ?? '')
}
