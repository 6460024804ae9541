import { type EntryHead, type LogEntry, type LoggedChange, readEntry, toEntries } from './entry'
import type { LogStorage } from './log'
import { readInPieces } from './readInPieces'

/** Opening reads the whole log, so one that has more than this to spare is summed up. */
const SPARE_ENTRIES = 300
const SPARE_CHANGES = 1_000

/** How often the log is read before an entry that it lists and does not have counts as damaged. */
const TRIES = 3

const noContent = () => ({
  entries: 0,
  changes: 0,
  hasOldForm: false,
  /** Where entries are damaged, or are missing before the one that is there. */
  damage: new Set<number>(),
  toldOf: new Set<number>(),
  /** The disk has not given all of it. */
  isPartial: false,
})

/**
 * The log of all writes. The disk holds nothing else, and opening the database replays it: a write costs
 * one small entry however many records there are.
 *
 * A long log is summed up: all records are written once more behind it, in one transaction. Only when
 * that is safely on the disk does what lies before it go. A damaged entry stays there: it counts no longer,
 * but somebody may still rescue something from it.
 */
export class WriteLog {
  /** The last entry that was read or written here. */
  private last = 0
  /** The entry from which on the log counts, and what it has from there. */
  private start = 0
  private content = noContent()
  private readonly damaged = new Set<number>()
  private newestSchema = 0
  /** Whether there are entries that no longer count. */
  hasOutdated = false

  constructor(
    private readonly storage: LogStorage,
    private readonly schemaVersion: number,
  ) {}

  /** Whether some of what counts could not be read. */
  get hasDamage() {
    return this.content.damage.size > 0
  }

  /** Whether the person has yet to be told of some of it. */
  get hasNewDamage() {
    const { damage, toldOf } = this.content
    return [...damage].some((position) => !toldOf.has(position))
  }

  isTooLong(recordCount: number) {
    const { entries, changes, hasOldForm, isPartial } = this.content
    // What the disk does not give today may be back tomorrow, and then has to count.
    if (isPartial) return false
    return (
      hasOldForm ||
      this.hasDamage ||
      entries > SPARE_ENTRIES + recordCount / 50 ||
      changes > recordCount + Math.max(recordCount, SPARE_CHANGES)
    )
  }

  /**
   * Hands over the entries that came in since the last call. Answers whether the log is no longer the one
   * that was read before, as when a browser has thrown the page's data away.
   */
  async read(take: (entry: LogEntry) => void, tries = TRIES): Promise<boolean> {
    const positions = await this.storage.positions()
    const isLost = (positions.at(-1) ?? 0) < this.last
    if (isLost) this.last = 0
    const unread = positions.filter((position) => position > this.last)
    const knowsTheRest = this.last > 0 && unread[0] === this.last + 1
    let previous = this.last

    const isComplete = await readInPieces(
      this.storage,
      unread,
      ({ position, entry: stored }) => {
        const entry = readEntry(stored, position)
        this.note(position, entry, stored)
        // Entries are numbered without a gap, and those that count no longer go all together.
        if (position > previous + 1 && !entry.startsAnew) this.content.damage.add(position)
        previous = position
        this.refuseNewerSchema()
        if (!(entry.isSummary && knowsTheRest)) take(entry)
      },
      tries === 1,
    )
    this.last = isComplete ? (unread.at(-1) ?? this.last) : 0
    // Another tab has summed the log up in the meantime. What is missing every time is damage.
    if (!isComplete) await this.read(take, tries - 1)
    return isLost
  }

  /** Adds what a write did, whole or not at all. */
  async append(changes: Iterable<LoggedChange>, head: Omit<EntryHead, 'schemaVersion'> = {}) {
    this.refuseNewerSchema()
    const first = this.last + 1
    const entries = toEntries({ schemaVersion: this.schemaVersion, ...head }, changes, first)
    this.last = await this.storage.append(this.last, entries)
    if (head.startsAnew) this.begin(first, head)
    this.content.entries += this.last - first + 1
  }

  /** Notes that the person knows of the damage: what the disk does not give may never be summed up. */
  async settleDamage() {
    const toldOf = [...this.content.damage]
    await this.append([], { toldOf })
    this.content.toldOf = new Set(toldOf)
  }

  /** Deletes what no longer counts. */
  async removeOutdated() {
    let first = 1
    const kept = [...this.damaged].filter((position) => position < this.start)
    for (const next of [...kept, this.start]) {
      if (first < next) await this.storage.remove(first, next - 1)
      first = next + 1
    }
    if (kept.length === 0) await this.storage.forgetDamaged?.()
    this.hasOutdated = false
  }

  close() {
    return this.storage.close()
  }

  /** What this version does not know, it must not write over. */
  private refuseNewerSchema() {
    if (this.newestSchema > this.schemaVersion) {
      throw new Error('A newer version of the app has written the records')
    }
  }

  private note(position: number, entry: LogEntry, stored: unknown) {
    if (entry.startsAnew) this.begin(position, entry)
    const { content } = this
    if (entry.isDamaged) {
      this.damaged.add(position)
      content.damage.add(position)
    } else content.entries += 1
    for (const told of entry.toldOf ?? []) content.toldOf.add(told)
    content.changes += entry.changes.length
    content.hasOldForm ||= entry.isOldForm
    content.isPartial ||= stored === undefined
    this.newestSchema = Math.max(this.newestSchema, entry.schemaVersion ?? 0)
  }

  private begin(position: number, { isSummary }: Pick<EntryHead, 'isSummary'>) {
    // Who deletes everything wants nothing to be kept.
    if (!isSummary) this.damaged.clear()
    this.hasOutdated ||= this.content.entries > 0
    this.start = position
    this.content = noContent()
  }
}
