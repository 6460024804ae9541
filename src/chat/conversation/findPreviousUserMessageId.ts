import { getSelectedProfileId } from '@/core/store/getSelectedProfileId'
import { getMessages, getThreadMessages } from '@/core/store/selectors/caching'
import { store } from '@/core/store/store'
import type { ChatMessage } from '@/core/types/chat'
import { isFromAssistant } from '@/core/utils/chatMessages'
import { findLastSentInThisTab } from './outbox'

const getCreationTime = ({ createdAt }: ChatMessage) => new Date(createdAt).getTime()

/** Returns the id of the user's last message in the selected profile, in any of its threads. */
function findLastIdInProfile(): string | undefined {
  const state = store.getState()
  const main = getMessages(state)
  const threadIds = new Set(main.map(({ _id }) => _id))
  const threads = getThreadMessages(state).filter(({ messageId }) => threadIds.has(messageId))
  const pending = state.outbox.unanswered.filter(
    ({ accountProfileId }) => accountProfileId === getSelectedProfileId(),
  )
  const userMessages = [
    ...main,
    ...threads.flatMap(({ messages }) => messages),
    ...pending.map(({ message }) => message),
  ].filter((message) => !isFromAssistant(message))
  const ids = new Set(userMessages.map(({ _id }) => _id))
  // Prefer the order in which this tab sent the messages. Their times are unreliable, because the clocks of the
  // server and the device may differ.
  const lastSentId = findLastSentInThisTab((id) => ids.has(id))
  return lastSentId ?? userMessages.sort((a, b) => getCreationTime(b) - getCreationTime(a))[0]?._id
}

/**
 * Returns the id of the message that the user sent before a new one. In a thread, this is the user's last message
 * there. In the main chat, where `thread` is undefined, it is the user's last message in the whole profile.
 */
export const findPreviousUserMessageId = (thread?: readonly ChatMessage[]): string | undefined =>
  thread ? thread.find((message) => !isFromAssistant(message))?._id : findLastIdInProfile()
