import { runningIn } from '@/core/store/conversations'
import { getChatBusinessWatchman } from '@/core/store/selectors/chat'
import { clearChatBusinessWatchman } from '@/core/store/slices/chat'
import { store } from '@/core/store/store'

/** Ends what runs in a thread; what runs in another one goes on. */
export function endConversation(threadId: string) {
  const running = getChatBusinessWatchman(store.getState())
  if (runningIn(threadId, running)) store.dispatch(clearChatBusinessWatchman())
}
