import type { AccountProfile, UnreadCount } from '@/core/types/accountProfile'

export interface ProfileRow extends AccountProfile {
  userUnreadCount: number
}

/**
 * Adds the unread counts, and puts the selected profile first. Without that profile, the list is
 * empty.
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
