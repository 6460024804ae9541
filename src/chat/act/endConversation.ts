import { runningIn } from '@/core/store/conversations'
import { getChatBusinessWatchman } from '@/core/store/selectors/chat'
import { clearChatBusinessWatchman } from '@/core/store/slices/chat'
import { store } from '@/core/store/store'

/** Ends the current conversation if it belongs to the given thread. */
export function endConversation(threadId: string) {
  const current = getChatBusinessWatchman(store.getState())
  if (runningIn(threadId, current)) store.dispatch(clearChatBusinessWatchman())
}
