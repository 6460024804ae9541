import type { ChatMessage } from '@/core/types/chat'
import { deepEqual } from '@/core/utils/deepEqual'

/**
 * The fresh list with the very messages of the known one wherever they say the same, so that only what
 * has changed is drawn and saved again; the known list itself when all is as it was.
 */
export function keepKnown(known: ChatMessage[], fresh: ChatMessage[]): ChatMessage[] {
  const knownById = new Map(known.map((message) => [message._id, message]))
  const kept = fresh.map((message) => {
    const counterpart = knownById.get(message._id)
    return counterpart && deepEqual(counterpart, message) ? counterpart : message
  })
  const isSame = kept.length === known.length && kept.every((item, index) => item === known[index])
  return isSame ? known : kept
}
