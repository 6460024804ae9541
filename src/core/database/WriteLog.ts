import { type EntryHead, type LogEntry, type LoggedChange, readEntry, toEntries } from './entry'
import type { LogStorage, StoredEntry } from './log'

/** Few enough to be read and understood between two frames, on a phone as well. */
const ENTRIES_AT_ONCE = 5

/** Opening reads the whole log, so one that has more than this to spare is summed up. */
const SPARE_ENTRIES = 300
const SPARE_CHANGES = 1_000

const noContent = { entries: 0, changes: 0, hasOldForm: false, hasDamage: false, isPartial: false }

const inBatches = (positions: readonly number[]) =>
  Array.from({ length: Math.ceil(positions.length / ENTRIES_AT_ONCE) }, (_, index) =>
    positions.slice(index * ENTRIES_AT_ONCE, (index + 1) * ENTRIES_AT_ONCE),
  )

/**
 * The log of all writes. The disk holds nothing else, and opening the database replays it: a write costs
 * one small entry however many records there are.
 *
 * A long log is summed up: all records are written once more behind it, in one transaction of small
 * entries. Only when that is safely on the disk does what lies before it go. A damaged entry stays there:
 * it counts no longer, but somebody may still rescue something from it.
 */
export class WriteLog {
  /** The last entry that was read or written here. */
  private last = 0
  /** The entry from which on the log counts, and what it has from there. */
  private start = 0
  private content = { ...noContent }
  private readonly damaged = new Set<number>()
  /** Whether there are entries that no longer count. */
  hasOutdated = false

  constructor(
    private readonly storage: LogStorage,
    private readonly schemaVersion: number,
  ) {}

  /** Whether some of what counts could not be read. */
  get hasDamage() {
    return this.content.hasDamage
  }

  isTooLong(recordCount: number) {
    const { entries, changes, hasOldForm, hasDamage, isPartial } = this.content
    // What the disk does not give today may be back tomorrow, and then has to count.
    if (isPartial) return false
    return (
      hasOldForm ||
      hasDamage ||
      entries > SPARE_ENTRIES + recordCount / 50 ||
      changes > recordCount + Math.max(recordCount, SPARE_CHANGES)
    )
  }

  /**
   * Hands over the entries that came in since the last call, a few at a time. Answers whether earlier ones
   * are gone, as when a browser has thrown the page's data away.
   */
  async read(take: (entry: LogEntry) => void): Promise<boolean> {
    const positions = await this.storage.positions()
    const isLost = (positions.at(-1) ?? 0) < this.last
    if (isLost) this.last = 0
    const unread = positions.filter((position) => position > this.last)
    const knowsTheRest = this.last > 0 && unread[0] === this.last + 1

    const batches = inBatches(unread)
    let coming = this.fetch(batches[0] ?? [])
    for (const [index, wanted] of batches.entries()) {
      const entries = await coming
      // The disk can go on while these are read.
      coming = this.fetch(batches[index + 1] ?? [])
      if (entries.length < wanted.length) {
        // Another tab has summed the log up meanwhile.
        this.last = 0
        await this.read(take)
        return isLost
      }
      for (const { position, entry: stored } of entries) {
        const entry = readEntry(stored)
        if (entry.schemaVersion && entry.schemaVersion > this.schemaVersion) {
          // Nothing may be written any more from what this version knows.
          await this.close()
          throw new Error('A newer version of the app has written the records')
        }
        this.note(position, entry, stored)
        if (!(entry.isSummary && knowsTheRest)) take(entry)
      }
    }
    this.last = unread.at(-1) ?? this.last
    return isLost
  }

  /** Adds what a write did, whole or not at all. */
  async append(changes: Iterable<LoggedChange>, head: Omit<EntryHead, 'schemaVersion'> = {}) {
    const first = this.last + 1
    const entries = toEntries({ schemaVersion: this.schemaVersion, ...head }, changes)
    this.last = await this.storage.append(this.last, entries)
    if (head.startsAnew) this.begin(first, head)
    this.content.entries += this.last - first + 1
  }

  /** Deletes what no longer counts. */
  async removeOutdated() {
    let first = 1
    const kept = [...this.damaged].filter((position) => position < this.start)
    for (const next of [...kept, this.start]) {
      if (first < next) await this.storage.remove(first, next - 1)
      first = next + 1
    }
    this.hasOutdated = false
  }

  close() {
    return this.storage.close()
  }

  private async fetch(positions: readonly number[]): Promise<StoredEntry[]> {
    const first = positions[0]
    if (!first) return []
    try {
      return await this.storage.read(first, positions.at(-1) ?? 0)
    } catch {
      // One entry that cannot be read must not lock the others away.
      const entries = positions.map((position) =>
        this.storage.read(position, position).catch(() => [{ position, entry: undefined }]),
      )
      const found = await Promise.all(entries)
      // Unless it is the disk itself that gives no answer.
      await this.storage.positions()
      return found.flat()
    }
  }

  private note(position: number, entry: LogEntry, stored: unknown) {
    if (entry.startsAnew) this.begin(position, entry)
    const { content } = this
    if (entry.isDamaged) this.damaged.add(position)
    else content.entries += 1
    content.changes += entry.changes.length
    content.hasDamage ||= entry.isDamaged
    content.hasOldForm ||= entry.isOldForm
    content.isPartial ||= stored === undefined
  }

  private begin(position: number, { isSummary }: Pick<EntryHead, 'isSummary'>) {
    // Who deletes everything wants nothing to be kept.
    if (!isSummary) this.damaged.clear()
    this.hasOutdated ||= this.content.entries > 0
    this.start = position
    this.content = { ...noContent }
  }
}
