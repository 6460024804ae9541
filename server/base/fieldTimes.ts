import { type EditableRecordKind, getFieldGroup } from '../../src/core/constants/fieldGroups.ts'
import { defineCollection } from './collection.ts'
import type { Extensions } from './extensions.ts'
import { refuse } from './refusal.ts'
import { now } from './time.ts'

// The latest edit of each field wins, by the time at which the user made it. So a request that arrives late or
// twice does no harm, whichever device sent it.

interface FieldTimes {
  /** The id of the record. */
  _id: string
  /** The time of the latest edit of each group of fields. Groups that were never edited are missing. */
  times: Record<string, number>
  /** The time at which the user pressed "Delete". A repeated request contains the same time. */
  deletionTime?: number | undefined
}

const fieldTimes = defineCollection<FieldTimes, never>({
  name: 'field_times',
  indexes: [],
  audience: () => [],
})

const getEditTimes = (recordId: string) => fieldTimes.get(recordId)?.times ?? {}

/**
 * Returns the groups of fields that the request may set, and stores the times of these edits. Leaves out groups
 * that have a later edit, and groups that the request does not edit. A request without times counts as an edit
 * made now.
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
    // Otherwise an edit from a device whose clock is fast would win against edits made after it.
    accepted.set(group, Math.min(editedAt, arrival))
  }
  if (accepted.size) {
    fieldTimes.put({ _id: recordId, times: { ...stored, ...Object.fromEntries(accepted) } })
  }
  return new Set(accepted.keys())
}

/** Returns the input without empty fields and without fields that have a later edit. */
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
 * Marks a record as deleted. Refuses the deletion if the record was edited after the user pressed
 * "Delete", because that edit would be lost.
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
 * Whether the same request has already deleted the record. Its answer was lost, so the repeated request must succeed,
 * too.
 */
export const isRepeatedDeletion = (recordId: string, { editTimes }: Extensions) =>
  editTimes?.isDeleted !== undefined &&
  fieldTimes.get(recordId)?.deletionTime === editTimes.isDeleted

/** Whether a record was deleted. Also works for records that are no longer in the database. */
export const wasDeleted = (recordId: string) => 'isDeleted' in getEditTimes(recordId)
