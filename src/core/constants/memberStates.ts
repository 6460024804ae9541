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

const gone = new Set(['Removed', 'Leaved', 'RemovedFormer', 'RemovedAccountWiped'])

/** Who is listed as a member fills one of the profile's places, also before answering the invitation. */
export function fillsPlace(state: string | null | undefined): boolean {
  return !gone.has(state ?? '')
}

/** How many places a profile has, the owner's among them. */
export const MAX_MEMBER_SHARING = 10
