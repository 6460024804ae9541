import type { DocumentMessage } from './messages'

export interface LiveDocument {
  _id: string
  [field: string]: unknown
}

const NO_DOCUMENTS: readonly LiveDocument[] = []

/** Stores the records that the server pushes. Changes appear in `list` only after `publish` is called. */
export class LiveDocuments {
  private readonly collections = new Map<string, Map<string, LiveDocument>>()
  private readonly published = new Map<string, readonly LiveDocument[]>()
  private readonly changed = new Set<string>()

  apply({ msg, collection, id, fields, cleared = [] }: DocumentMessage) {
    const documents = this.collections.get(collection) ?? new Map<string, LiveDocument>()
    this.collections.set(collection, documents)
    this.changed.add(collection)
    if (msg === 'removed') {
      documents.delete(id)
      return
    }
    const document: LiveDocument = { ...documents.get(id), ...fields, _id: id }
    for (const field of cleared) document[field] = null
    documents.set(id, document)
  }

  clear() {
    for (const [collection, documents] of this.collections) {
      documents.clear()
      this.changed.add(collection)
    }
  }

  publish() {
    for (const collection of this.changed) {
      this.published.set(collection, [...(this.collections.get(collection)?.values() ?? [])])
    }
    this.changed.clear()
  }

  /** Returns the published records of a collection. Returns the same array until a record changes. */
  list(collection: string): readonly LiveDocument[] {
    return this.published.get(collection) ?? NO_DOCUMENTS
  }
}
