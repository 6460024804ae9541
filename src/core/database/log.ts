/** All that is certain of a record from the disk, where an older version may have written it. */
export interface StoredRecord {
  readonly _id: string
}

/**
 * Where the log of all writes lies: a SQLite file on a phone, IndexedDB in a browser. It keeps texts
 * under numbers that count up, and knows nothing of what they say.
 */
export interface LogStorage {
  /** The positions of all entries, in order. */
  positions(): Promise<number[]>
  /** The entries from one position to another, in order. */
  read(first: number, last: number): Promise<StoredEntry[]>
  /**
   * Adds entries behind the one at `last`; answers the last position then. It happens as a whole, or not
   * at all when taking an entry throws, and is settled once even a power cut cannot undo it. Throws an
   * `OutdatedLogError` when the log goes on behind `last`, or ends before it.
   */
  append(last: number, entries: Iterable<string>): Promise<number>
  /** Deletes the entries from one position to another. */
  remove(first: number, last: number): Promise<void>
  /** Deletes what the log has left behind because the disk no longer gives it. Browsers leave nothing. */
  forgetDamaged?(): Promise<void>
  close(): Promise<void>
}

export interface StoredEntry {
  position: number
  /** What was appended, or what a version before this form wrote. */
  entry: unknown
}

/** Somebody else has written to the log, or the browser has thrown it away. */
export class OutdatedLogError extends Error {}

/** `onNews` is called when the log may have changed without us, as when another tab has written. */
export type OpenStorage = (onNews: () => void) => Promise<LogStorage>
