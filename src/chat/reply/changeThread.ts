import { getThreadMessages } from '@/core/store/selectors/caching'
import { updateThreadMessages } from '@/core/store/slices/caching'
import { store } from '@/core/store/store'
import type { ChatMessage } from '@/core/types/chat'

/** Changes the cards of a thread that lives on the device. */
export function changeThread(
  messageId: string,
  change: (messages: ChatMessage[]) => ChatMessage[],
) {
  const thread = getThreadMessages(store.getState()).find((entry) => entry.messageId === messageId)
  if (thread) store.dispatch(updateThreadMessages({ messageId, messages: change(thread.messages) }))
}
