import type { ChatMessage } from '@/core/types/chat'
import { deepEqual } from '@/core/utils/deepEqual'

// In all lists, the newest message comes first.

/** Removes messages whose id already appears earlier in the list. */
export function uniqueArray(messages: readonly ChatMessage[]): ChatMessage[] {
  const seenIds = new Set<string>()
  return messages.filter(({ _id }) => !seenIds.has(_id) && seenIds.add(_id))
}

/** Removes duplicates, and sets the `isGlobal` field of all messages. */
export const overrideMessages = (messages: readonly ChatMessage[], isGlobal?: boolean) =>
  uniqueArray(messages).map((message) =>
    message.isGlobal === isGlobal ? message : { ...message, isGlobal },
  )

/** Returns the messages of the first list that the second list does not contain. */
export function getDifferenceMessages(
  first: readonly ChatMessage[],
  second: readonly ChatMessage[],
): ChatMessage[] {
  const excludedIds = new Set(second.map(({ _id }) => _id))
  return first.filter(({ _id }) => !excludedIds.has(_id))
}

/**
 * Updates the messages in `current` from `fresh`. Returns `current` itself if nothing has changed. `fresh` can
 * contain thousands of messages, so the search stops when all current messages have been found.
 */
export function compareMessages(current: ChatMessage[], fresh: readonly ChatMessage[]) {
  const missingIndexes = new Map(current.map((message, index) => [message._id, index]))
  const compared = [...current]
  let hasChanged = false
  for (const message of fresh) {
    if (missingIndexes.size === 0) break
    const index = missingIndexes.get(message._id)
    if (index === undefined) continue
    missingIndexes.delete(message._id)
    if (deepEqual(current[index], message)) continue
    compared[index] = message
    hasChanged = true
  }
  return hasChanged ? compared : current
}

/**
 * Returns the index of the message below the line "new messages", or -1 if there is no line. In a main chat, this is
 * the oldest message with unread replies. In a thread, it is the oldest message that has been read.
 */
export function getIndexUnreadMessage(messages: readonly ChatMessage[], isThread = false): number {
  let dividerIndex = -1
  messages.forEach(({ isUnRead, newThreadMessageCount = 0 }, index) => {
    if (isThread ? isUnRead !== true : newThreadMessageCount > 0) dividerIndex = index
  })
  return dividerIndex
}

/** Returns the number of unread messages in a thread, including its first message. */
export function getUnreadCountByMessage({
  newThreadMessageCount,
  threadMessageCount,
  isUnRead,
}: Pick<ChatMessage, 'newThreadMessageCount' | 'threadMessageCount' | 'isUnRead'>): number {
  const count = newThreadMessageCount ?? 0
  return newThreadMessageCount === threadMessageCount || isUnRead ? count : count + 1
}
