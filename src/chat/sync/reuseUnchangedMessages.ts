import type { ChatMessage } from '@/core/types/chat'
import { deepEqual } from '@/core/utils/deepEqual'

/**
 * Replaces messages in `fresh` with equal messages from `current`. This way, only changed messages are rendered and
 * saved again. Returns `current` if nothing has changed.
 */
export function reuseUnchangedMessages(
  current: ChatMessage[],
  fresh: ChatMessage[],
): ChatMessage[] {
  const currentById = new Map(current.map((message) => [message._id, message]))
  const merged = fresh.map((message) => {
    const currentMessage = currentById.get(message._id)
    return currentMessage && deepEqual(currentMessage, message) ? currentMessage : message
  })
  const isSame =
    merged.length === current.length && merged.every((item, index) => item === current[index])
  return isSame ? current : merged
}
