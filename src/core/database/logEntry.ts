import { addChecksum, removeChecksum } from '@/core/platform/textChecksum'
import type { StoredRecord } from './logStorage'

/** A change to one record: its new values, or only its id if it was deleted. */
export type LoggedChange = readonly [collection: string, change: StoredRecord | string]

export interface EntryHead {
  readonly schemaVersion: number
  /** Whether all records were deleted first, which makes earlier entries obsolete. */
  readonly startsAnew?: boolean
  /** Whether the entry belongs to a snapshot of all records, which replaces all earlier entries. */
  readonly isSummary?: boolean
  /** The positions of damaged entries that the user has been told about. */
  readonly toldOf?: readonly number[]
}

/** The head as it is written to disk. */
interface WrittenHead extends EntryHead {
  readonly position?: number
}

export interface LogEntry extends Partial<EntryHead> {
  readonly changes: readonly LoggedChange[]
  /** Whether a part of the entry could not be read. */
  readonly isDamaged: boolean
  /** Whether the entry was written before checksums were introduced. */
  readonly isOldFormat: boolean
}

/** The maximum number of characters in an entry, enough for a few hundred records. */
const MAX_ENTRY_LENGTH = 100_000

const escapeCharacter = (character: string) =>
  `\\u${character.charCodeAt(0).toString(16).padStart(4, '0')}`

/**
 * Serializes a value as ASCII text with a checksum. ASCII text is much faster to read, so accented letters are
 * escaped.
 */
function serializeLine(value: unknown) {
  return addChecksum(JSON.stringify(value).replace(/[\u0080-\uffff]/g, escapeCharacter))
}

/** Converts dates to numbers, which are much faster to write and read. */
function convertDatesToNumbers(change: StoredRecord | string) {
  if (typeof change === 'string') return change
  const plain: Record<string, unknown> = { ...change }
  for (const name in plain) {
    const value = plain[name]
    if (value instanceof Date) plain[name] = value.getTime()
  }
  return plain
}

/** Parses a line of an entry. Returns undefined if its checksum shows that it is damaged. */
function parseLine(line: string): unknown {
  const text = removeChecksum(line)
  return text === undefined ? undefined : JSON.parse(text)
}

/**
 * Serializes changes as log entries. Each change has its own line and checksum, so that a flipped bit damages
 * a single record.
 */
export function* serializeEntries(head: EntryHead, changes: Iterable<LoggedChange>, first: number) {
  let position = first
  let lines = [serializeLine({ ...head, position })]
  let length = 0
  for (const [collection, change] of changes) {
    const line = serializeLine([collection, convertDatesToNumbers(change)])
    if (length > 0 && length + line.length > MAX_ENTRY_LENGTH) {
      yield lines.join('\n')
      position += 1
      lines = [serializeLine({ ...head, startsAnew: undefined, position })]
      length = 0
    }
    lines.push(line)
    length += line.length
  }
  yield lines.join('\n')
}

const damagedEntry: LogEntry = { changes: [], isDamaged: true, isOldFormat: false }

export function parseLogEntry(storedEntry: unknown, position: number): LogEntry {
  if (typeof storedEntry !== 'string' || storedEntry.startsWith('{'))
    return parseOldEntry(storedEntry)
  const [first, ...changes] = storedEntry.split('\n').map(parseLine)
  const head = first as WrittenHead | undefined
  // The entry's position is damaged. Applying its changes in the wrong order could overwrite newer ones.
  if (head?.position && head.position !== position) return damagedEntry
  const readable = changes.filter((change) => change !== undefined) as LoggedChange[]
  return {
    // Each line has its own checksum, so the changes are valid even if the head is damaged.
    ...head,
    changes: readable,
    isDamaged: head === undefined || readable.length < changes.length,
    isOldFormat: false,
  }
}

/**
 * The format of entries before checksums were introduced. Browsers stored the object itself, and phones stored
 * it as JSON.
 */
interface OldEntry extends EntryHead {
  readonly changes: Record<string, { put: readonly StoredRecord[]; deleted: readonly string[] }>
}

function parseOldEntry(storedEntry: unknown): LogEntry {
  try {
    const { schemaVersion, startsAnew, changes }: OldEntry =
      typeof storedEntry === 'string' ? JSON.parse(storedEntry) : storedEntry
    return {
      schemaVersion,
      startsAnew,
      changes: Object.entries(changes).flatMap(([collection, { put, deleted }]) =>
        [...put, ...deleted].map((change): LoggedChange => [collection, change]),
      ),
      isDamaged: false,
      isOldFormat: true,
    }
  } catch {
    return { changes: [], isDamaged: true, isOldFormat: true }
  }
}
