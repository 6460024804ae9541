import { getThreadMessages } from '@/core/store/selectors/caching'
import { updateThreadMessages } from '@/core/store/slices/caching'
import { store } from '@/core/store/store'
import type { ChatMessage } from '@/core/types/chat'

/** Updates the cached messages of a thread. Does nothing if the thread is not cached. */
export function updateCachedThread(
  messageId: string,
  updateMessages: (messages: ChatMessage[]) => ChatMessage[],
) {
  const thread = getThreadMessages(store.getState()).find((entry) => entry.messageId === messageId)
  if (thread)
    store.dispatch(updateThreadMessages({ messageId, messages: updateMessages(thread.messages) }))
}
