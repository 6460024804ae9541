/*
 * Builds the chooser's rows by moving the selected profile to the front and attaching unread
 * counts, leaving the input arrays unchanged.
 */
import type { AccountProfile, UnreadCount } from '@/core/types/accountProfile'

export interface ProfileRow extends AccountProfile {
  userUnreadCount: number
}

/** The selected profile first. Without it among them there is nothing to choose from. */
export function toProfileRows(
  profiles: readonly AccountProfile[],
  unreadCounts: readonly UnreadCount[],
  selectedId: string | number,
): ProfileRow[] {
  // Compared as strings, so a numeric 7 matches "7".
  const isSelected = ({ _id }: AccountProfile) => String(_id) === String(selectedId)
  const selected = profiles.filter(isSelected)
  if (selected.length === 0) return []

  const countOf = ({ _id }: AccountProfile) =>
    unreadCounts.find(({ accountProfileId }) => accountProfileId === _id)?.userUnreadCount
  // The other profiles keep their order, and one without a count gets 0.
  return [...selected, ...profiles.filter((profile) => !isSelected(profile))].map((profile) => ({
    ...profile,
    userUnreadCount: Number(countOf(profile) ?? 0),
  }))
}
