import { compareMessages, getDifferenceMessages, uniqueArray } from '@/chat/sync/messageLists'
import type { ChatMessage } from '@/core/types/chat'

// What a screen of the chat shows: the messages that it has loaded or said itself, kept in step with the
// cached ones. Every list has the newest first.

/** How many of the cached messages are added at a time. */
const PAGE_LENGTH = 20

/** Messages never change, and texts of thousands of times take a while to read. */
const times = new WeakMap<ChatMessage, number>()

/** When something last happened in its thread; one that has just been sent is ahead of all others. */
function activityOf(message: ChatMessage): number {
  const known = times.get(message)
  if (known !== undefined) return known
  const { lastMessageAt } = message
  const time = lastMessageAt ? new Date(lastMessageAt).getTime() : Number.POSITIVE_INFINITY
  times.set(message, time)
  return time
}

const byActivity = (one: ChatMessage, other: ChatMessage) => {
  const [first, second] = [activityOf(one), activityOf(other)]
  return first === second ? 0 : second - first
}

/** The cached messages that come after the shown ones. */
export const nextPage = (cached: readonly ChatMessage[], shown: readonly ChatMessage[] = []) =>
  getDifferenceMessages(cached, shown).sort(byActivity).slice(0, PAGE_LENGTH)

/**
 * A main chat with every message as it is now, and with all that is newer than the oldest shown one; what
 * is older comes by pages. The cache of a server's chat holds the latest only: once none of the shown ones
 * is among them, there is a gap, and the list begins anew.
 */
export function mergeMain(shown: ChatMessage[], cached: ChatMessage[]): ChatMessage[] {
  const unsent = shown.filter(({ lastMessageAt }) => !lastMessageAt)
  const news = getDifferenceMessages(cached, shown)
  if (news.length === cached.length) {
    return cached.length ? [...unsent, ...nextPage(cached)] : shown
  }
  const present = compareMessages(shown, cached)
  const oldest = Math.min(...present.map(activityOf))
  return [...news.filter((message) => activityOf(message) > oldest), ...present].sort(byActivity)
}

const byTime = (one: ChatMessage, other: ChatMessage) =>
  new Date(other.createdAt).getTime() - new Date(one.createdAt).getTime()

/** A thread: the replies, and its first message, which is there whatever has been loaded. */
export function mergeThread(
  head: ChatMessage,
  shown: ChatMessage[],
  cached: readonly ChatMessage[],
): ChatMessage[] {
  const all = uniqueArray([...cached, ...shown, head])
  const isHead = ({ _id }: ChatMessage) => _id === head._id
  return [...all.filter((message) => !isHead(message)).sort(byTime), ...all.filter(isHead)]
}
