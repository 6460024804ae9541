import {
  type EntryHead,
  type LogEntry,
  type LoggedChange,
  parseLogEntry,
  serializeEntries,
} from './logEntry'
import type { LogStorage } from './logStorage'
import { readInBatches } from './readInBatches'

/**
 * The log is compacted when it has this many unnecessary entries or changes, because the app reads the whole
 * log at startup.
 */
const MAX_EXTRA_ENTRIES = 300
const MAX_EXTRA_CHANGES = 1_000

/** The number of attempts to read a missing entry before it counts as damaged. */
const MAX_READS = 3

const createStats = () => ({
  entries: 0,
  changes: 0,
  hasOldForm: false,
  /** The positions of damaged entries, and of entries that follow a missing one. */
  damaged: new Set<number>(),
  reported: new Set<number>(),
  /** Whether the disk failed to return some entries. */
  isPartial: false,
})

/**
 * Saves the records as a log of all writes. Opening the database reads the log and repeats the writes. Saving
 * stays fast with many records, because it only appends the changed ones.
 *
 * A long log is compacted: a snapshot of all records is appended, and older entries are deleted once it is
 * safely on disk. Damaged entries are kept, because an expert may be able to recover data from them.
 */
export class WriteLog {
  /** The position of the last entry that was read or written. */
  private last = 0
  /** The position of the latest snapshot or deletion of all records. Entries before it are obsolete. */
  private start = 0
  private stats = createStats()
  private readonly allDamaged = new Set<number>()
  private newestSchema = 0
  hasObsoleteEntries = false

  constructor(
    private readonly storage: LogStorage,
    private readonly schemaVersion: number,
  ) {}

  get hasDamage() {
    return this.stats.damaged.size > 0
  }

  get hasUnreportedDamage() {
    const { damaged, reported } = this.stats
    return [...damaged].some((position) => !reported.has(position))
  }

  isTooLong(recordCount: number) {
    const { entries, changes, hasOldForm, isPartial } = this.stats
    // The disk may return the missing entries at the next start. A snapshot now would discard them.
    if (isPartial) return false
    return (
      hasOldForm ||
      this.hasDamage ||
      entries > MAX_EXTRA_ENTRIES + recordCount / 50 ||
      changes > recordCount + Math.max(recordCount, MAX_EXTRA_CHANGES)
    )
  }

  /**
   * Reads the entries that were added since the last call. Returns whether the log has been deleted in the
   * meantime, which browsers do when they run out of space.
   */
  async read(onEntry: (entry: LogEntry) => void, remainingReads = MAX_READS): Promise<boolean> {
    const positions = await this.storage.getPositions()
    const isLost = (positions.at(-1) ?? 0) < this.last
    if (isLost) this.last = 0
    const unread = positions.filter((position) => position > this.last)
    const hasReadEarlier = this.last > 0 && unread[0] === this.last + 1
    let previous = this.last

    const isComplete = await readInBatches(
      this.storage,
      unread,
      ({ position, entry: stored }) => {
        const entry = parseLogEntry(stored, position)
        this.updateStats(position, entry, stored)
        // Positions have no gaps, except where obsolete entries were deleted.
        if (position > previous + 1 && !entry.startsAnew) this.stats.damaged.add(position)
        previous = position
        this.refuseNewerSchema()
        if (!(entry.isSummary && hasReadEarlier)) onEntry(entry)
      },
      remainingReads === 1,
    )
    this.last = isComplete ? (unread.at(-1) ?? this.last) : 0
    // Another tab may have compacted the log in the meantime. Entries that are still missing on the last
    // attempt count as damaged.
    if (!isComplete) await this.read(onEntry, remainingReads - 1)
    return isLost
  }

  /** Appends changes to the log. If this fails, none of them is stored. */
  async append(changes: Iterable<LoggedChange>, head: Omit<EntryHead, 'schemaVersion'> = {}) {
    this.refuseNewerSchema()
    const first = this.last + 1
    const entries = serializeEntries({ schemaVersion: this.schemaVersion, ...head }, changes, first)
    this.last = await this.storage.append(this.last, entries)
    if (head.startsAnew) this.resetStats(first, head)
    this.stats.entries += this.last - first + 1
  }

  /**
   * Remembers that the user has been told about the damage, so that the app does not report it again at the
   * next start.
   */
  async markDamageAsReported() {
    const toldOf = [...this.stats.damaged]
    await this.append([], { toldOf })
    this.stats.reported = new Set(toldOf)
  }

  /** Deletes obsolete entries, but keeps damaged ones for a possible recovery. */
  async removeObsoleteEntries() {
    let first = 1
    const kept = [...this.allDamaged].filter((position) => position < this.start)
    for (const next of [...kept, this.start]) {
      if (first < next) await this.storage.remove(first, next - 1)
      first = next + 1
    }
    if (kept.length === 0) await this.storage.deleteDamagedFiles?.()
    this.hasObsoleteEntries = false
  }

  close() {
    return this.storage.close()
  }

  /**
   * Throws if a newer version of the app has written to the log, because this version could overwrite fields
   * that it does not know.
   */
  private refuseNewerSchema() {
    if (this.newestSchema > this.schemaVersion) {
      throw new Error('A newer version of the app has written the records')
    }
  }

  private updateStats(position: number, entry: LogEntry, stored: unknown) {
    if (entry.startsAnew) this.resetStats(position, entry)
    const { stats } = this
    if (entry.isDamaged) {
      this.allDamaged.add(position)
      stats.damaged.add(position)
    } else stats.entries += 1
    for (const reported of entry.toldOf ?? []) stats.reported.add(reported)
    stats.changes += entry.changes.length
    stats.hasOldForm ||= entry.isOldFormat
    stats.isPartial ||= stored === undefined
    this.newestSchema = Math.max(this.newestSchema, entry.schemaVersion ?? 0)
  }

  private resetStats(position: number, { isSummary }: Pick<EntryHead, 'isSummary'>) {
    // When a user deletes all data, damaged entries must be deleted too.
    if (!isSummary) this.allDamaged.clear()
    this.hasObsoleteEntries ||= this.stats.entries > 0
    this.start = position
    this.stats = createStats()
  }
}
