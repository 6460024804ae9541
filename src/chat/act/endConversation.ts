import { getThreadConversation } from '@/core/store/conversations'
import { getChatBusinessWatchman } from '@/core/store/selectors/chat'
import { clearChatBusinessWatchman } from '@/core/store/slices/chat'
import { store } from '@/core/store/store'

/** Ends the current conversation if it belongs to the given thread. */
export function endConversation(threadId: string) {
  const current = getChatBusinessWatchman(store.getState())
  if (getThreadConversation(threadId, current)) store.dispatch(clearChatBusinessWatchman())
}
