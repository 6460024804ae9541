import { compareMessages, getDifferenceMessages, uniqueArray } from '@/chat/sync/messageLists'
import type { ChatMessage } from '@/core/types/chat'

// These functions combine the messages that a chat screen has loaded or sent with the cached messages. In all lists,
// the newest message comes first.

/** The number of cached messages to add when the user scrolls up. */
const PAGE_LENGTH = 20

/** Caches parsed times, because parsing thousands of date strings is slow. Messages are immutable. */
const parsedTimes = new WeakMap<ChatMessage, number>()

/** Returns when a thread was last active. A message without this time was just sent, so it comes first. */
function getLastActivity(message: ChatMessage): number {
  const cachedTime = parsedTimes.get(message)
  if (cachedTime !== undefined) return cachedTime
  const { lastMessageAt } = message
  const time = lastMessageAt ? new Date(lastMessageAt).getTime() : Number.POSITIVE_INFINITY
  parsedTimes.set(message, time)
  return time
}

const compareByActivity = (a: ChatMessage, b: ChatMessage) => {
  const [timeA, timeB] = [getLastActivity(a), getLastActivity(b)]
  return timeA === timeB ? 0 : timeB - timeA
}

/** Returns the next page of cached messages that the screen does not show yet. */
export const getNextCachedMessages = (
  cachedMessages: readonly ChatMessage[],
  shownMessages: readonly ChatMessage[] = [],
) =>
  getDifferenceMessages(cachedMessages, shownMessages).sort(compareByActivity).slice(0, PAGE_LENGTH)

/**
 * Updates the visible messages of a main chat from the cache, and adds newer messages. Older messages are added when
 * the user scrolls up. If the cache contains none of the visible messages, some messages between them may be missing.
 * The list then starts again with the cached messages.
 */
export function mergeMainChat(
  shownMessages: ChatMessage[],
  cachedMessages: ChatMessage[],
): ChatMessage[] {
  const unsent = shownMessages.filter(({ lastMessageAt }) => !lastMessageAt)
  const added = getDifferenceMessages(cachedMessages, shownMessages)
  if (added.length === cachedMessages.length) {
    return cachedMessages.length
      ? [...unsent, ...getNextCachedMessages(cachedMessages)]
      : shownMessages
  }
  const updated = compareMessages(shownMessages, cachedMessages)
  const oldest = Math.min(...updated.map(getLastActivity))
  return [...added.filter((message) => getLastActivity(message) > oldest), ...updated].sort(
    compareByActivity,
  )
}

const compareByCreation = (a: ChatMessage, b: ChatMessage) =>
  new Date(b.createdAt).getTime() - new Date(a.createdAt).getTime()

/** Returns the messages of a thread. Includes the first message even while the thread is still loading. */
export function mergeThreadMessages(
  firstMessage: ChatMessage,
  shownMessages: ChatMessage[],
  cachedMessages: readonly ChatMessage[],
): ChatMessage[] {
  const all = uniqueArray([...cachedMessages, ...shownMessages, firstMessage])
  const isFirst = ({ _id }: ChatMessage) => _id === firstMessage._id
  return [
    ...all.filter((message) => !isFirst(message)).sort(compareByCreation),
    ...all.filter(isFirst),
  ]
}
