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

/** Without a profile it counts the global chat. */
type LiveCount = LiveDocument & { userId?: string } & Partial<UnreadCount>

/** Keeps the numbers of unread messages in step with the server, for an account. */
export function useUnreadCounts() {
  const dispatch = useAppDispatch()
  const userId = useAppSelector(getUserInfo)?._id
  const { isPaidRoleByUser } = useRole()
  const isReady = useSubscription('chatMessageCounts', isPaidRoleByUser ? [{ userId }] : null)
  const live = useLiveCollection<LiveCount>('chat_message_counts')

  useEffect(() => {
    if (!isReady) return
    const counts = live.filter((count) => count.userId === userId)
    const ofGlobalChat = counts.find(({ accountProfileId }) => !accountProfileId)
    if (ofGlobalChat) dispatch(updateUnreadCountGlobal(ofGlobalChat.userUnreadCount ?? 0))
    dispatch(
      updateUnreadCountProfiles(
        counts.flatMap(({ _id, accountProfileId, userUnreadCount }) =>
          accountProfileId ? { _id, accountProfileId, userUnreadCount } : [],
        ),
      ),
    )
  }, [live, isReady, userId, dispatch])
}
