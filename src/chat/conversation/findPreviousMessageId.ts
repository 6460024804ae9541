import { getSelectedProfileId } from '@/core/store/getSelectedProfileId'
import { getMessages, getThreadMessages } from '@/core/store/selectors/caching'
import { store } from '@/core/store/store'
import type { ChatMessage } from '@/core/types/chat'
import { isFromAssistant } from '@/core/utils/chatMessages'
import { findLastSentInThisTab } from './outbox'

const getCreationTime = ({ createdAt }: ChatMessage) => new Date(createdAt).getTime()

/** Returns the id of the user's last message in any thread of the selected profile. */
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
  // The clocks of the server and the device may differ, so prefer the order in which this tab sent the messages.
  const lastSentId = findLastSentInThisTab((id) => ids.has(id))
  return lastSentId ?? userMessages.sort((a, b) => getCreationTime(b) - getCreationTime(a))[0]?._id
}

/**
 * Returns the id of the user's message before a new one. A message in a thread follows the last one there. A message
 * in the main chat, where `thread` is undefined, follows the last one of the whole profile.
 */
export const findPreviousMessageId = (thread?: readonly ChatMessage[]): string | undefined =>
  thread ? thread.find((message) => !isFromAssistant(message))?._id : findLastIdInProfile()
