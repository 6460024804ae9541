import type { AccountProfile, UnreadCount } from '@/core/types/accountProfile'

export interface ProfileRow extends AccountProfile {
  userUnreadCount: number
}

/**
 * Creates the rows of the profile list, with unread counts and the selected profile first. Returns
 * no rows if the selected profile is missing.
 */
export function createProfileRows(
  profiles: readonly AccountProfile[],
  unreadCounts: readonly UnreadCount[],
  selectedId: string | number,
): ProfileRow[] {
  const isSelected = ({ _id }: AccountProfile) => String(_id) === String(selectedId)
  const selected = profiles.filter(isSelected)
  if (selected.length === 0) return []

  const getUnreadCount = ({ _id }: AccountProfile) =>
    unreadCounts.find(({ accountProfileId }) => accountProfileId === _id)?.userUnreadCount
  return [...selected, ...profiles.filter((profile) => !isSelected(profile))].map((profile) => ({
    ...profile,
    userUnreadCount: Number(getUnreadCount(profile) ?? 0),
  }))
}
