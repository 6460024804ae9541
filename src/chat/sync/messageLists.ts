import type { ChatMessage } from '@/core/types/chat'
import { deepEqual } from '@/core/utils/deepEqual'

// Every list of messages has the newest first.

/** The first message of each id, in the order of the list. */
export function uniqueArray(messages: readonly ChatMessage[]): ChatMessage[] {
  const known = new Set<string>()
  return messages.filter(({ _id }) => !known.has(_id) && known.add(_id))
}

/** The messages as one of the chat's lists draws them. */
export const overrideMessages = (messages: readonly ChatMessage[], isGlobal?: boolean) =>
  uniqueArray(messages).map((message) =>
    message.isGlobal === isGlobal ? message : { ...message, isGlobal },
  )

/** The messages of the first list that the second one lacks. */
export function getDifferenceMessages(
  first: readonly ChatMessage[],
  second: readonly ChatMessage[],
): ChatMessage[] {
  const known = new Set(second.map(({ _id }) => _id))
  return first.filter(({ _id }) => !known.has(_id))
}

/**
 * The current list with every message that has changed replaced by its fresh form; the very same list
 * when none has. What is shown is short and near the beginning of a fresh list of thousands, so no more
 * of that is read than it takes.
 */
export function compareMessages(current: ChatMessage[], fresh: readonly ChatMessage[]) {
  const sought = new Map(current.map((message, index) => [message._id, index]))
  const compared = [...current]
  let hasChanged = false
  for (const message of fresh) {
    if (sought.size === 0) break
    const index = sought.get(message._id)
    if (index === undefined) continue
    sought.delete(message._id)
    if (deepEqual(current[index], message)) continue
    compared[index] = message
    hasChanged = true
  }
  return hasChanged ? compared : current
}

/**
 * Where the divider of new messages is drawn, above the message of this index, or -1. In a main chat
 * that is the oldest message with unread replies, in a thread the oldest one that has been read.
 */
export function getIndexUnreadMessage(messages: readonly ChatMessage[], isThread = false): number {
  let found = -1
  messages.forEach(({ isUnRead, newThreadMessageCount = 0 }, index) => {
    if (isThread ? isUnRead !== true : newThreadMessageCount > 0) found = index
  })
  return found
}

/** How many messages of its thread the user has not read, as the message itself shows it. */
export function getUnreadCountByMessage({
  newThreadMessageCount,
  threadMessageCount,
  isUnRead,
}: Pick<ChatMessage, 'newThreadMessageCount' | 'threadMessageCount' | 'isUnRead'>): number {
  const count = newThreadMessageCount ?? 0
  return newThreadMessageCount === threadMessageCount || isUnRead ? count : count + 1
}
