/*
 * Reads the saved chats and unread counts. Both are lists with entries per profile, separate from
 * the messages in the `caching` slice.
 */
import { createDeepEqualSelector } from '@/core/store/createDeepEqualSelector'
import type { RootState } from '@/core/store/rootReducer'

const selectChatMessages = (state: RootState) => state.chatMessages

export const getChatMessages = createDeepEqualSelector(
  [selectChatMessages],
  ({ chatMessages }) => chatMessages,
)
export const getUserUnreadCount = createDeepEqualSelector(
  [selectChatMessages],
  ({ userUnreadCount }) => userUnreadCount,
)
