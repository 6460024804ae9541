import { readChecked, toChecked } from '@/core/platform/checkedText'
import type { StoredRecord } from './log'

/** What a write did to one record of a collection: what it is now, or its id when it is deleted. */
export type LoggedChange = readonly [collection: string, change: StoredRecord | string]

export interface EntryHead {
  readonly schemaVersion: number
  /** All records were deleted first, so the entries before this one no longer count. */
  readonly startsAnew?: boolean
  /** Says nothing new: the records as the entries before it left them, so that those can go. */
  readonly isSummary?: boolean
  /** The positions of damaged entries of which the person has been told. */
  readonly toldOf?: readonly number[]
}

/** What each entry says of itself. */
interface WrittenHead extends EntryHead {
  readonly position?: number
}

export interface LogEntry extends Partial<EntryHead> {
  readonly changes: readonly LoggedChange[]
  /** Some of it could not be read. */
  readonly isDamaged: boolean
  /** From before there were checksums. */
  readonly isOldForm: boolean
}

/** In characters, which makes some hundred records. */
const LONGEST_ENTRY = 100_000

const asNumber = (character: string) =>
  `\\u${character.charCodeAt(0).toString(16).padStart(4, '0')}`

/** Letters with accents are written as numbers: a text without any is read in a good deal less time. */
function toLine(value: unknown) {
  return toChecked(JSON.stringify(value).replace(/[\u0080-\uffff]/g, asNumber))
}

/** With its dates as numbers, which are written and read in a fraction of the time. */
function toPlain(change: StoredRecord | string) {
  if (typeof change === 'string') return change
  const plain: Record<string, unknown> = { ...change }
  for (const name in plain) {
    const value = plain[name]
    if (value instanceof Date) plain[name] = value.getTime()
  }
  return plain
}

/** Answers undefined for a line that is not what was written. */
function readLine(line: string): unknown {
  const text = readChecked(line)
  return text === undefined ? undefined : JSON.parse(text)
}

/**
 * Writes changes down as the texts that the disk keeps. Each change has a line and a checksum of its own,
 * so that a flipped bit costs one record and not the hundred beside it.
 */
export function* toEntries(head: EntryHead, changes: Iterable<LoggedChange>, first: number) {
  let position = first
  let lines = [toLine({ ...head, position })]
  let length = 0
  for (const [collection, change] of changes) {
    const line = toLine([collection, toPlain(change)])
    if (length > 0 && length + line.length > LONGEST_ENTRY) {
      yield lines.join('\n')
      position += 1
      lines = [toLine({ ...head, startsAnew: undefined, position })]
      length = 0
    }
    lines.push(line)
    length += line.length
  }
  yield lines.join('\n')
}

const unreadable: LogEntry = { changes: [], isDamaged: true, isOldForm: false }

export function readEntry(stored: unknown, position: number): LogEntry {
  if (typeof stored !== 'string' || stored.startsWith('{')) return readOldEntry(stored)
  const [first, ...changes] = stored.split('\n').map(readLine)
  const head = first as WrittenHead | undefined
  // A flipped bit has moved it. What it says would undo what was written after it.
  if (head?.position && head.position !== position) return unreadable
  const readable = changes.filter((change) => change !== undefined) as LoggedChange[]
  return {
    // Without its head an entry still says all that it has to say about records.
    ...head,
    changes: readable,
    isDamaged: head === undefined || readable.length < changes.length,
    isOldForm: false,
  }
}

/** The form before there were lines: one object, on a phone as JSON. */
interface OldEntry extends EntryHead {
  readonly changes: Record<string, { put: readonly StoredRecord[]; deleted: readonly string[] }>
}

function readOldEntry(stored: unknown): LogEntry {
  try {
    const { schemaVersion, startsAnew, changes }: OldEntry =
      typeof stored === 'string' ? JSON.parse(stored) : stored
    return {
      schemaVersion,
      startsAnew,
      changes: Object.entries(changes).flatMap(([collection, { put, deleted }]) =>
        [...put, ...deleted].map((change): LoggedChange => [collection, change]),
      ),
      isDamaged: false,
      isOldForm: true,
    }
  } catch {
    return { changes: [], isDamaged: true, isOldForm: true }
  }
}
