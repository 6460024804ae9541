import { type EditableKind, groupOf } from '../../src/core/constants/fieldGroups.ts'
import { defineCollection } from './collection.ts'
import type { Extensions } from './extensions.ts'
import { refuse } from './refusal.ts'
import { now } from './time.ts'

// The latest press wins, field by field. So a request that arrives late or twice does no harm, whichever device sent it.

interface FieldTimes {
  /** The id of the record. */
  _id: string
  /** When the user pressed for the present value of each group of fields. Without an entry, nobody has edited it. */
  times: Record<string, number>
}

const fieldTimes = defineCollection<FieldTimes, never>({
  name: 'field_times',
  indexes: [],
  audience: () => [],
})

const timesOf = (recordId: string) => fieldTimes.get(recordId)?.times ?? {}

/**
 * Returns which of the given groups the request may set, and stores the times of their presses. It may not set those for
 * which somebody has pressed later, nor those that it does not edit. A request without times counts as pressed now.
 */
export function acceptGroups(
  recordId: string,
  groups: Iterable<string>,
  { editTimes }: Extensions,
): ReadonlySet<string> {
  const stored = timesOf(recordId)
  const arrival = now()
  const accepted = new Map<string, number>()
  for (const group of groups) {
    const pressedAt = editTimes ? editTimes[group] : arrival
    if (pressedAt === undefined || pressedAt < (stored[group] ?? 0)) continue
    // A device whose clock is fast must not win against presses that are still to come.
    accepted.set(group, Math.min(pressedAt, arrival))
  }
  if (accepted.size) {
    fieldTimes.put({ _id: recordId, times: { ...stored, ...Object.fromEntries(accepted) } })
  }
  return new Set(accepted.keys())
}

/** Returns the input without the values that the request may not set. */
export function pickLatest<Input extends object>(
  kind: EditableKind,
  recordId: string,
  input: Input,
  extensions: Extensions,
): Partial<Input> {
  const given = Object.entries(input).filter(([, value]) => value != null)
  const groups = new Set(given.map(([field]) => groupOf(kind, field)))
  const accepted = acceptGroups(recordId, groups, extensions)
  return Object.fromEntries(
    given.filter(([field]) => accepted.has(groupOf(kind, field))),
  ) as Partial<Input>
}

/**
 * Accepts the deletion of a record. Refuses it if somebody has edited the record since the user pressed "Delete", because
 * that edit would be lost.
 */
export function acceptDeletion(recordId: string, extensions: Extensions) {
  const pressedAt = extensions.editTimes?.isDeleted ?? now()
  if (Object.values(timesOf(recordId)).some((time) => time > pressedAt)) {
    refuse('This record has changed')
  }
  acceptGroups(recordId, ['isDeleted'], extensions)
}

/** Whether a record was deleted, also if nothing else is left of it. */
export const wasDeleted = (recordId: string) => 'isDeleted' in timesOf(recordId)
