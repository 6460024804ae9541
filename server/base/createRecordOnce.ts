import type { Collection, StoredRecord } from './collection.ts'
import type { Extensions } from './extensions.ts'
import { wasDeleted } from './fieldTimes.ts'
import { refuse } from './refusal.ts'
import { createId, deriveId } from './secrets.ts'

/**
 * Creates a record only once, even if the app repeats the request because it
 * received no answer. Repeated requests have the same `creationId`, which determines
 * the id of the record. Refuses to create a record again after it was deleted.
 */
export function createRecordOnce<Entry extends StoredRecord>(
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
