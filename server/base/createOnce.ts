import type { Collection, Stored } from './collection.ts'
import type { Extensions } from './extensions.ts'
import { idFrom, newId } from './secrets.ts'

/**
 * Creates a record, or returns the one that an earlier attempt has created whose answer was lost. The id of the record
 * follows from the id that the app sends in every attempt.
 */
export function createOnce<Entry extends Stored>(
  collection: Pick<Collection<Entry, never>, 'get'>,
  callerId: string,
  { creationId }: Extensions,
  create: (id: string) => Entry,
): Entry {
  if (!creationId) return create(newId())
  const id = idFrom(callerId, creationId)
  return collection.get(id) ?? create(id)
}
