import { createTaskQueue } from '@/core/utils/createTaskQueue'
import { LoggerService } from '@/core/utils/logger'
import type { LogEntry, LoggedChange } from './logEntry'
import { LogConflictError, type OpenStorage, type StoredRecord } from './logStorage'
import type { Collection } from './schema'
import { Table } from './Table'
import { Write } from './Write'
import { WriteLog } from './WriteLog'

/** The records of a database that an older version of the app has written. */
export interface OldRecords {
  readonly schemaVersion: number
  /** Returns the records of a collection by id, with the fields of the older version. */
  getRecords<Old extends StoredRecord>(
    collection: Collection<StoredRecord, never>,
  ): ReadonlyMap<string, Old>
}

export interface DatabaseConfig {
  readonly schemaVersion: number
  readonly collections: readonly Collection<StoredRecord, never>[]
  /**
   * Upgrades the records after an app update. The database already contains them with all current fields, and
   * new fields are blank. `old` contains the original values.
   */
  readonly migrate: (old: OldRecords, database: Database) => void
}

function toOldRecords(schemaVersion: number, changes: readonly LoggedChange[]): OldRecords {
  return {
    schemaVersion,
    getRecords<Old extends StoredRecord>({ schema }: Collection<StoredRecord, never>) {
      const records = changes
        .filter(([collection]) => collection === schema.name)
        .flatMap(([, change]) => (typeof change === 'string' ? [] : [change]))
      return new Map(records.map((record) => [record._id, record as Old]))
    },
  }
}

const logError = (error: unknown) =>
  LoggerService({ funcName: 'Database', text: error instanceof Error ? error.message : error })

/** Interrupts the compaction of the log when the user changes a record, because saving must not wait. */
const compactionInterrupted = new Error('A write comes first')

/** The maximum number of attempts to save a write. With the pauses between them, they take half a second. */
const MAX_ATTEMPTS = 8

const refusedTooOften = new Error('The log has refused the write too often')

/**
 * A database that keeps all records in memory and saves every change to disk. Reads are synchronous and return
 * immutable records. A write is visible at once and saved afterwards.
 */
export class Database {
  private readonly tables: ReadonlyMap<string, Table>
  private readonly listeners = new Set<() => void>()
  private activeWrite: Write | undefined
  /** Writes that are in memory but not on disk yet, oldest first. */
  private unsaved: Write[] = []
  /** Runs disk operations one after another, in the order of the calls. */
  private readonly runInQueue = createTaskQueue()

  static async open(config: DatabaseConfig, openStorage: OpenStorage) {
    let database: Database | undefined
    const storage = await openStorage(() => database?.onLogChanged())
    const opening = new Database(config, new WriteLog(storage, config.schemaVersion))
    database = opening
    try {
      await opening.runInQueue(() => opening.load())
      return opening
    } catch (error) {
      await opening.close().catch(() => undefined)
      throw error
    }
  }

  private constructor(
    private readonly config: DatabaseConfig,
    private readonly log: WriteLog,
  ) {
    this.tables = new Map(config.collections.map(({ schema }) => [schema.name, new Table(schema)]))
  }

  /** Whether some stored records could not be read. */
  get hasDamage() {
    return this.log.hasDamage
  }

  /** Whether there is damage that the user has not been told about. */
  get hasUnreportedDamage() {
    return this.log.hasUnreportedDamage
  }

  /**
   * Returns the records of a collection, oldest first. The array stays the same until a record changes, so that
   * components can skip rendering.
   */
  all<Item extends StoredRecord>(collection: Collection<Item, never>): readonly Item[] {
    return this.getTable(collection).all()
  }

  get<Item extends StoredRecord>(collection: Collection<Item, never>, id: string) {
    return this.getTable(collection).get(id)
  }

  /**
   * Runs a function that creates, updates or deletes records. Its changes are visible at once. The promise
   * resolves when they are on disk. If the function throws or saving fails, all its changes are undone and the
   * promise rejects.
   *
   * The function runs again if another browser tab has written first. It must therefore read everything it
   * depends on from the database, and must not have other side effects.
   */
  async write<Result>(run: () => Result): Promise<Result> {
    let result!: Result
    const write = new Write(() => {
      result = run()
      if (result instanceof Promise) throw new Error('A write cannot wait for anything')
    })
    this.runWrite(write)
    if (write.isEmpty) return result
    this.unsaved.push(write)
    this.notifyListeners()
    await this.runInQueue(() => this.save(write))
    return result
  }

  create<Item extends StoredRecord, Input>(collection: Collection<Item, Input>, values: Input) {
    const record = collection.schema.accept(values)
    if (this.get(collection, record._id)) {
      throw new Error(`${collection.schema.name}: the id is taken`)
    }
    return this.put(collection, record)
  }

  /**
   * Updates the given fields of a record, except its `_id`. Returns undefined if the record does not exist.
   */
  update<Item extends StoredRecord, Input>(
    collection: Collection<Item, Input>,
    id: string,
    changes: Partial<Input>,
  ) {
    const record = this.get(collection, id)
    return record && this.put(collection, collection.schema.applyChanges(record, changes))
  }

  /** Updates the given fields of all matching records. Much faster than calling `update` for each of them. */
  updateAll<Item extends StoredRecord, Input>(
    collection: Collection<Item, Input>,
    isMatch: (record: Item) => boolean,
    changes: Partial<Input>,
  ) {
    const { schema } = collection
    this.getActiveWrite().changeAll(this.getTable(collection), (record) =>
      isMatch(record) ? schema.applyChanges(record, changes) : record,
    )
  }

  delete(collection: Collection<StoredRecord, never>, id: string) {
    this.getActiveWrite().set(this.getTable(collection), id, undefined)
  }

  deleteAll() {
    this.getActiveWrite().deleteAll(this.tables.values())
  }

  /** Calls the listener after every change to any record. Returns a function that unsubscribes it. */
  subscribe = (listener: () => void) => {
    this.listeners.add(listener)
    return () => {
      this.listeners.delete(listener)
    }
  }

  /**
   * Performs the next step of compacting the log, and returns whether more steps follow. Call it while the app
   * is idle, because a step can take long and every write interrupts it.
   */
  compactLog() {
    return this.runInQueue(async () => {
      try {
        if (this.log.hasObsoleteEntries) await this.log.removeObsoleteEntries()
        else if (this.isLogTooLong) {
          if (this.unsaved.length > 0) throw compactionInterrupted
          await this.writeSnapshot(this.interruptOnWrite(this.getAllRecords()))
        } else if (this.log.hasUnreportedDamage) await this.log.markDamageAsReported()
      } catch (error) {
        if (error instanceof LogConflictError) await this.applyNewEntries()
        else if (error !== compactionInterrupted) throw error
      }
      return this.log.hasObsoleteEntries || this.isLogTooLong
    })
  }

  /** Closes the database after saving the pending writes. */
  close() {
    return this.runInQueue(() => this.log.close())
  }

  private getTable<Item extends StoredRecord>({ schema }: Collection<Item, never>): Table<Item> {
    const table = this.tables.get(schema.name)
    if (!table) throw new Error(`${schema.name} is no collection of this database`)
    return table as Table<Item>
  }

  private getActiveWrite() {
    if (!this.activeWrite) throw new Error('Records can only be changed inside a write')
    return this.activeWrite
  }

  private put<Item extends StoredRecord>(collection: Collection<Item, never>, record: Item) {
    this.getActiveWrite().set(this.getTable(collection), record._id, record)
    return record
  }

  private notifyListeners() {
    for (const listener of this.listeners) listener()
  }

  private runWrite(write: Write) {
    if (this.activeWrite) throw new Error('A write cannot start inside another one')
    this.activeWrite = write
    try {
      write.run()
    } finally {
      this.activeWrite = undefined
    }
  }

  private async save(write: Write) {
    for (let attempt = 1; this.unsaved.includes(write); attempt++) {
      // The first retry is immediate, because usually another tab has just written first. Later retries wait
      // longer each time, so that repeated failures do not slow down the browser.
      if (attempt > 2) await new Promise((resolve) => setTimeout(resolve, 2 ** attempt))
      try {
        await this.log.append(write.changes, { startsAnew: write.startsAnew })
        this.unsaved.shift()
      } catch (error) {
        await this.handleSaveError(write, attempt < MAX_ATTEMPTS ? error : refusedTooOften)
      }
    }
    if (write.failure) throw write.failure
    // Old log entries still contain the deleted records.
    if (write.startsAnew) await this.log.removeObsoleteEntries().catch(logError)
  }

  private async handleSaveError(write: Write, error: unknown) {
    try {
      if (!(error instanceof LogConflictError)) throw error
      await this.applyNewEntries()
    } catch (failure) {
      this.rebase(() => {
        write.failure = failure
      })
    }
  }

  /** Undoes the unsaved writes, applies another change, and runs the writes again on top of it. */
  private rebase(change: () => void) {
    const writes = this.unsaved
    for (const write of [...writes].reverse()) write.undo()
    change()
    this.unsaved = writes.filter((write) => this.runAgain(write))
    this.notifyListeners()
  }

  /** Runs a write again, and returns whether it still has changes to save. */
  private runAgain(write: Write) {
    if (write.failure) return false
    try {
      this.runWrite(write)
      return !write.isEmpty
    } catch (error) {
      write.failure = error
      return false
    }
  }

  private async load() {
    const { schemaVersion, migrate } = this.config
    let oldVersion = schemaVersion
    let old: LoggedChange[] = []
    await this.log.read((entry) => {
      oldVersion = entry.schemaVersion ?? oldVersion
      if (entry.startsAnew) old = []
      // Copy the old records first, because `prepareEntry` converts them in place.
      if (oldVersion < schemaVersion) old = old.concat(JSON.parse(JSON.stringify(entry.changes)))
      this.prepareEntry(entry)()
    })
    if (oldVersion === schemaVersion) return
    this.runWrite(new Write(() => migrate(toOldRecords(oldVersion, old), this)))
    await this.writeSnapshot(this.getAllRecords())
  }

  private onLogChanged() {
    this.runInQueue(() => this.applyNewEntries()).catch(logError)
  }

  /** Applies the changes that other browser tabs have written. */
  private async applyNewEntries() {
    const applyFunctions: (() => void)[] = []
    const isLost = await this.log.read((entry) => applyFunctions.push(this.prepareEntry(entry)))
    if (applyFunctions.length === 0 && !isLost) return
    let remaining: Iterable<LoggedChange> = []
    this.rebase(() => {
      for (const apply of applyFunctions) apply()
      if (isLost) remaining = this.getAllRecords()
    })
    // The browser has deleted the log. The records in memory may be the only copy left.
    if (isLost) await this.log.append(remaining)
  }

  /**
   * Converts the changes of a log entry to the current schema, and returns a function that applies them. The
   * conversion is slow, so it must finish before the first record changes.
   */
  private prepareEntry({ startsAnew, changes }: LogEntry) {
    const prepared = changes.flatMap(([collection, change]) => {
      const table = this.tables.get(collection)
      if (!table) return []
      if (typeof change === 'string') return { table, id: change, record: undefined }
      const record = table.schema.restore(change)
      // Reuse the id string of the existing record. Maps find it much faster than another string with the same
      // text.
      return { table, id: table.get(record._id)?._id ?? record._id, record }
    })
    return () => {
      if (startsAnew) for (const table of this.tables.values()) table.clear()
      for (const { table, id, record } of prepared) table.set(id, record)
    }
  }

  private get isLogTooLong() {
    const records = [...this.tables.values()].map((table) => table.all().length)
    return this.log.isTooLong(records.reduce((sum, count) => sum + count, 0))
  }

  /** Returns all current records. Changes during the iteration do not affect the result. */
  private getAllRecords(): Iterable<LoggedChange> {
    const lists = [...this.tables.values()].map((table) => ({
      collection: table.schema.name,
      records: table.all(),
    }))
    return (function* () {
      for (const { collection, records } of lists) {
        for (const record of records) yield [collection, record] as const
      }
    })()
  }

  private *interruptOnWrite(changes: Iterable<LoggedChange>) {
    for (const change of changes) {
      if (this.unsaved.length > 0) throw compactionInterrupted
      yield change
    }
  }

  private writeSnapshot(changes: Iterable<LoggedChange>) {
    return this.log.append(changes, { startsAnew: true, isSummary: true })
  }
}
