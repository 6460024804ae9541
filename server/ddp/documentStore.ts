import { isDeepStrictEqual } from 'node:util'
import type { LiveDocument } from './liveDocument.ts'

export type DocumentMessage =
  | { msg: 'added'; collection: string; id: string; fields: Record<string, unknown> }
  | {
      msg: 'changed'
      collection: string
      id: string
      fields: Record<string, unknown>
      cleared?: string[]
    }
  | { msg: 'removed'; collection: string; id: string }

/** Field values to send before a document is removed. Otherwise, clients would keep showing the last unread count. */
const FINAL_FIELDS: Record<string, Record<string, unknown>> = {
  chat_message_counts: { userUnreadCount: 0 },
}

/** Remembers which documents a client has received, so that only the changes are sent. */
export class DocumentStore {
  private current = new Map<string, LiveDocument>()

  /** Replaces the documents. Returns the messages that make the same changes on the client. */
  update(documents: readonly LiveDocument[]): DocumentMessage[] {
    const next = new Map<string, LiveDocument>()
    for (const document of documents) {
      next.set(`${document.collection} ${document.id}`, document)
    }
    const messages: DocumentMessage[] = []
    for (const [key, { collection, id }] of this.current) {
      if (next.has(key)) continue
      const fields = FINAL_FIELDS[collection]
      if (fields) messages.push({ msg: 'changed', collection, id, fields })
      messages.push({ msg: 'removed', collection, id })
    }
    for (const [key, document] of next) {
      const before = this.current.get(key)
      const message = before
        ? createChange(before, document)
        : ({ msg: 'added', ...document } as const)
      if (message) messages.push(message)
    }
    this.current = next
    return messages
  }
}

/** Returns a message with the changed fields, or undefined if nothing has changed. */
function createChange(before: LiveDocument, after: LiveDocument): DocumentMessage | undefined {
  const fields = Object.fromEntries(
    Object.entries(after.fields).filter(
      ([name, value]) => value !== undefined && !isDeepStrictEqual(value, before.fields[name]),
    ),
  )
  const cleared = Object.keys(before.fields).filter(
    (name) => before.fields[name] !== undefined && after.fields[name] === undefined,
  )
  if (Object.keys(fields).length === 0 && cleared.length === 0) return undefined
  const { collection, id } = after
  return { msg: 'changed', collection, id, fields, ...(cleared.length > 0 && { cleared }) }
}
