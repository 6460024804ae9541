import type { ChatMessage } from '@/core/types/chat'
import { deepEqual } from '@/core/utils/deepEqual'

/**
 * Replaces messages in a new list with the equal ones from the known list, so that only changed messages are rendered
 * and saved again. Returns the known list if nothing has changed.
 */
export function reuseUnchangedMessages(known: ChatMessage[], fresh: ChatMessage[]): ChatMessage[] {
  const knownById = new Map(known.map((message) => [message._id, message]))
  const merged = fresh.map((message) => {
    const knownMessage = knownById.get(message._id)
    return knownMessage && deepEqual(knownMessage, message) ? knownMessage : message
  })
  const isSame =
    merged.length === known.length && merged.every((item, index) => item === known[index])
  return isSame ? known : merged
}
