import type { Collection, Stored } from './collection.ts'
import type { Extensions } from './extensions.ts'
import { idFrom, newId } from './secrets.ts'

/**
 * Makes a record that the app asks for, unless an earlier try has made it whose answer was lost: the ids of the
 * records follow from those of the requests.
 */
export function createOnce<Entry extends Stored>(
  collection: Pick<Collection<Entry, never>, 'get'>,
  callerId: string,
  { changeId, overtakes = [] }: Extensions,
  create: (id: string) => Entry,
): Entry {
  if (!changeId) return create(newId())
  const ids = [changeId, ...overtakes].map((id) => idFrom(callerId, id))
  for (const id of ids) {
    const made = collection.get(id)
    if (made) return made
  }
  return create(ids[0] ?? newId())
}
