import { compareMessages, getDifferenceMessages, uniqueArray } from '@/chat/sync/messageLists'
import type { ChatMessage } from '@/core/types/chat'

// Merges the messages that a chat screen has loaded or sent with the cached ones. All lists contain the newest first.

/** The number of cached messages that a screen adds at a time. */
const PAGE_LENGTH = 20

/** Caches parsed times, because parsing thousands of date strings is slow. Messages are immutable. */
const times = new WeakMap<ChatMessage, number>()

/** Returns when a thread was last active. Messages without a time were just sent, and come first. */
function getLastActivity(message: ChatMessage): number {
  const cachedTime = times.get(message)
  if (cachedTime !== undefined) return cachedTime
  const { lastMessageAt } = message
  const time = lastMessageAt ? new Date(lastMessageAt).getTime() : Number.POSITIVE_INFINITY
  times.set(message, time)
  return time
}

const compareByActivity = (one: ChatMessage, other: ChatMessage) => {
  const [first, second] = [getLastActivity(one), getLastActivity(other)]
  return first === second ? 0 : second - first
}

/** Returns the next cached messages that are not shown yet. */
export const getNextPage = (cached: readonly ChatMessage[], shown: readonly ChatMessage[] = []) =>
  getDifferenceMessages(cached, shown).sort(compareByActivity).slice(0, PAGE_LENGTH)

/**
 * Updates the shown messages of a main chat from the cache and adds newer ones. Messages older than the shown ones
 * are loaded in pages. The cache may contain only the latest messages of a server chat. If it has none of the shown
 * ones, messages are missing in between, so the list starts again with the cached messages.
 */
export function mergeMainChat(shown: ChatMessage[], cached: ChatMessage[]): ChatMessage[] {
  const unsent = shown.filter(({ lastMessageAt }) => !lastMessageAt)
  const added = getDifferenceMessages(cached, shown)
  if (added.length === cached.length) {
    return cached.length ? [...unsent, ...getNextPage(cached)] : shown
  }
  const updated = compareMessages(shown, cached)
  const oldest = Math.min(...updated.map(getLastActivity))
  return [...added.filter((message) => getLastActivity(message) > oldest), ...updated].sort(
    compareByActivity,
  )
}

const compareByCreation = (one: ChatMessage, other: ChatMessage) =>
  new Date(other.createdAt).getTime() - new Date(one.createdAt).getTime()

/** Returns the messages of a thread. Its first message is always included, also before the thread has loaded. */
export function mergeThreadMessages(
  firstMessage: ChatMessage,
  shown: ChatMessage[],
  cached: readonly ChatMessage[],
): ChatMessage[] {
  const all = uniqueArray([...cached, ...shown, firstMessage])
  const isFirst = ({ _id }: ChatMessage) => _id === firstMessage._id
  return [
    ...all.filter((message) => !isFirst(message)).sort(compareByCreation),
    ...all.filter(isFirst),
  ]
}
