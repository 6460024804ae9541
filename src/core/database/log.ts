/** All that is certain of a record from the disk, where an older version may have written it. */
export interface StoredRecord {
  readonly _id: string
}

/**
 * What one write did. The disk holds nothing but a log of these, and opening the database replays it:
 * a write costs one small entry however many records there are, and it is there whole or not at all.
 */
export interface LogEntry {
  readonly schemaVersion: number
  /** All records were deleted first, so the entries before this one no longer count. */
  readonly startsAnew: boolean
  /** By the name of the record type. */
  readonly changes: Readonly<Record<string, LoggedChanges>>
}

interface LoggedChanges {
  readonly put: readonly StoredRecord[]
  /** The ids of deleted records. */
  readonly deleted: readonly string[]
}

/** Where the log lies: a SQLite file on a phone, IndexedDB in a browser. */
export interface LogStorage {
  /**
   * The entries that came in since the last call, oldest first. Throws a `LostLogError`, once, when
   * earlier ones are gone.
   */
  read(): Promise<LogEntry[]>
  /** Adds an entry whole or not at all, and refuses it when the log is no longer as it was read. */
  append(entry: LogEntry): Promise<void>
  close(): Promise<void>
}

/** The disk no longer has what was written to it, as when a browser throws a page's data away. */
export class LostLogError extends Error {}

/** `onNews` is called when the log may have changed without us, as when another tab has written. */
export type OpenStorage = (onNews: () => void) => Promise<LogStorage>
