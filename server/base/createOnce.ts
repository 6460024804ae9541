import type { Collection, StoredRecord } from './collection.ts'
import type { Extensions } from './extensions.ts'
import { wasDeleted } from './fieldTimes.ts'
import { refuse } from './refusal.ts'
import { createId, deriveId } from './secrets.ts'

/**
 * Creates a record, or returns the one from an earlier attempt whose answer was lost. The app sends the same
 * `creationId` with every attempt, and the record's id is derived from it. An attempt that arrives after the
 * record was deleted is refused, because it would restore the record.
 */
export function createOnce<Entry extends StoredRecord>(
  collection: Pick<Collection<Entry, never>, 'get'>,
  callerId: string,
  { creationId }: Extensions,
  create: (id: string) => Entry,
): Entry {
  if (!creationId) return create(createId())
  const id = deriveId(callerId, creationId)
  if (wasDeleted(id)) refuse('This record was deleted')
  return collection.get(id) ?? create(id)
}
