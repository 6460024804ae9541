/** A record as it was read from the disk. An older version may have stored it, so only its id is certain. */
export interface StoredRecord {
  readonly _id: string
}

/**
 * Stores the log of all writes, in SQLite on phones and in IndexedDB in browsers. Each entry is a text with a
 * position, and positions increase.
 */
export interface LogStorage {
  /** Returns the positions of all entries in ascending order. */
  getPositions(): Promise<number[]>
  /** Returns the entries from `first` to `last` in ascending order. */
  read(first: number, last: number): Promise<StoredEntry[]>
  /**
   * Appends entries and returns the position of the last one. Resolves when the entries are safely on disk. If
   * iterating over the entries throws, nothing is appended. Throws a `LogConflictError` if `last` is no longer
   * the last position in the log.
   */
  append(last: number, entries: Iterable<string>): Promise<number>
  /** Deletes the entries from `first` to `last`. */
  remove(first: number, last: number): Promise<void>
  /** Deletes the damaged files that were kept for a possible recovery. Browsers keep none. */
  deleteDamagedFiles?(): Promise<void>
  close(): Promise<void>
}

export interface StoredEntry {
  position: number
  /** The text that was appended, or an object that an older version stored. */
  entry: unknown
}

/**
 * Thrown when the log has changed since it was last read: another browser tab has written to it, or the browser
 * has deleted it.
 */
export class LogConflictError extends Error {}

/** `onLogChanged` is called when the log may have changed, for example because another tab has written to it. */
export type OpenStorage = (onLogChanged: () => void) => Promise<LogStorage>
