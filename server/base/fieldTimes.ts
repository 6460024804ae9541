import { type EditableRecordKind, getFieldGroup } from '../../src/core/constants/fieldGroups.ts'
import { defineCollection } from './collection.ts'
import type { Extensions } from './extensions.ts'
import { refuse } from './refusal.ts'
import { now } from './time.ts'

// If two devices edit the same field, the later edit wins, even if its request arrives first. To compare
// edits, the server stores the time at which each field was last edited.

interface FieldTimes {
  /** The id of the edited record. */
  _id: string
  /**
   * The time of the latest edit of each field group. For example, an amount and its currency form one group.
   */
  times: Record<string, number>
  /** The time at which the user deleted the record. It identifies a repeated request to delete the record. */
  deletionTime?: number | undefined
}

const fieldTimes = defineCollection<FieldTimes, never>({
  name: 'field_times',
  indexes: [],
  audience: () => [],
})

const getEditTimes = (recordId: string) => fieldTimes.get(recordId)?.times ?? {}

/**
 * Returns the field groups that a request may overwrite, because they have no later edit. Stores the times of
 * these edits. A request without `editTimes` counts as edited now.
 */
export function acceptLatestEdits(
  recordId: string,
  groups: Iterable<string>,
  { editTimes }: Extensions,
): ReadonlySet<string> {
  const stored = getEditTimes(recordId)
  const arrival = now()
  const accepted = new Map<string, number>()
  for (const group of groups) {
    const editedAt = editTimes ? editTimes[group] : arrival
    if (editedAt === undefined || editedAt < (stored[group] ?? 0)) continue
    // If the clock of a device is fast, its edits must not win against later ones.
    accepted.set(group, Math.min(editedAt, arrival))
  }
  if (accepted.size) {
    fieldTimes.put({ _id: recordId, times: { ...stored, ...Object.fromEntries(accepted) } })
  }
  return new Set(accepted.keys())
}

/** Returns the fields of the input that may be stored. Skips empty fields, and fields with a later edit. */
export function pickLatestFields<Input extends object>(
  kind: EditableRecordKind,
  recordId: string,
  input: Input,
  extensions: Extensions,
): Partial<Input> {
  const fields = Object.entries(input).filter(([, value]) => value != null)
  const groups = new Set(fields.map(([field]) => getFieldGroup(kind, field)))
  const accepted = acceptLatestEdits(recordId, groups, extensions)
  return Object.fromEntries(
    fields.filter(([field]) => accepted.has(getFieldGroup(kind, field))),
  ) as Partial<Input>
}

/**
 * Marks a record as deleted. Refuses this if another device edited the record after the user pressed "Delete",
 * because that edit would be lost.
 */
export function markAsDeleted(recordId: string, extensions: Extensions) {
  const deletedAt = extensions.editTimes?.isDeleted ?? now()
  if (Object.values(getEditTimes(recordId)).some((time) => time > deletedAt)) {
    refuse('This record has changed')
  }
  acceptLatestEdits(recordId, ['isDeleted'], extensions)
  const stored = fieldTimes.get(recordId)
  if (stored) fieldTimes.put({ ...stored, deletionTime: extensions.editTimes?.isDeleted })
}

/**
 * Whether an earlier attempt of the same request has already deleted the record. The app repeats a request if
 * it receives no answer, and the second attempt must succeed, too.
 */
export const isRepeatedDeletion = (recordId: string, { editTimes }: Extensions) =>
  editTimes?.isDeleted !== undefined &&
  fieldTimes.get(recordId)?.deletionTime === editTimes.isDeleted

/** Whether a record was ever deleted. Also works after the record was removed from the database. */
export const wasDeleted = (recordId: string) => 'isDeleted' in getEditTimes(recordId)
