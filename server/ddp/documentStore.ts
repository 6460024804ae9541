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

/** A client keeps the last unread number it was told, also of a chat that goes away. */
const LAST_WORDS: Record<string, Record<string, unknown>> = {
  chat_message_counts: { userUnreadCount: 0 },
}

/** What one client holds, and the messages that bring it from there to what it should hold. */
export class DocumentStore {
  private held = new Map<string, LiveDocument>()

  update(documents: readonly LiveDocument[]): DocumentMessage[] {
    const wanted = new Map<string, LiveDocument>()
    for (const document of documents) {
      wanted.set(`${document.collection} ${document.id}`, document)
    }
    const messages: DocumentMessage[] = []
    for (const [key, { collection, id }] of this.held) {
      if (wanted.has(key)) continue
      const fields = LAST_WORDS[collection]
      if (fields) messages.push({ msg: 'changed', collection, id, fields })
      messages.push({ msg: 'removed', collection, id })
    }
    for (const [key, document] of wanted) {
      const before = this.held.get(key)
      const message = before ? change(before, document) : ({ msg: 'added', ...document } as const)
      if (message) messages.push(message)
    }
    this.held = wanted
    return messages
  }
}

/** A change carries whole fields; nothing is sent when all are as they were. */
function change(before: LiveDocument, after: LiveDocument): DocumentMessage | undefined {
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
