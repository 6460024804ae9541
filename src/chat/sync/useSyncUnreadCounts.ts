import { useEffect } from 'react'
import type { LiveDocument } from '@/core/server/ddp/LiveDocuments'
import { useLiveCollection } from '@/core/server/useLiveCollection'
import { useSubscription } from '@/core/server/useSubscription'
import { useRole } from '@/core/session/useRole'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { getUserInfo } from '@/core/store/selectors/user'
import {
  updateUnreadCountGlobal,
  updateUnreadCountProfiles,
} from '@/core/store/slices/accountProfile'
import type { UnreadCount } from '@/core/types/accountProfile'

/** The number of unread messages in a profile's chat. Without a profile id, it is the number for the global chat. */
type LiveCount = LiveDocument & { userId?: string } & Partial<UnreadCount>

/** Updates the numbers of unread messages from the live connection. Does nothing for guests. */
export function useSyncUnreadCounts() {
  const dispatch = useAppDispatch()
  const userId = useAppSelector(getUserInfo)?._id
  const { isPaidRoleByUser } = useRole()
  const isReady = useSubscription('chatMessageCounts', isPaidRoleByUser ? [{ userId }] : null)
  const liveCounts = useLiveCollection<LiveCount>('chat_message_counts')

  useEffect(() => {
    if (!isReady) return
    const counts = liveCounts.filter((count) => count.userId === userId)
    const globalCount = counts.find(({ accountProfileId }) => !accountProfileId)
    if (globalCount) dispatch(updateUnreadCountGlobal(globalCount.userUnreadCount ?? 0))
    dispatch(
      updateUnreadCountProfiles(
        counts.flatMap(({ _id, accountProfileId, userUnreadCount }) =>
          accountProfileId ? { _id, accountProfileId, userUnreadCount } : [],
        ),
      ),
    )
  }, [liveCounts, isReady, userId, dispatch])
}
