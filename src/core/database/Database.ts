import { LoggerService } from '@/core/utils/logger'
import { takingTurns } from '@/core/utils/takingTurns'
import type { LogEntry, LoggedChange } from './entry'
import { type OpenStorage, OutdatedLogError, type StoredRecord } from './log'
import type { Collection } from './schema'
import { Table } from './Table'
import { Write } from './Write'
import { WriteLog } from './WriteLog'

/** The records as an older version left them. */
export interface OldRecords {
  readonly schemaVersion: number
  /** Those of one collection by their id. */
  of<Old extends StoredRecord>(
    collection: Collection<StoredRecord, never>,
  ): ReadonlyMap<string, Old>
}

export interface DatabaseConfig {
  readonly schemaVersion: number
  readonly collections: readonly Collection<StoredRecord, never>[]
  /** Brings the records, which have the present fields already, up from an older schema. */
  readonly migrate: (old: OldRecords, database: Database) => void
}

function toOldRecords(schemaVersion: number, changes: readonly LoggedChange[]): OldRecords {
  return {
    schemaVersion,
    of<Old extends StoredRecord>({ schema }: Collection<StoredRecord, never>) {
      const records = changes
        .filter(([collection]) => collection === schema.name)
        .flatMap(([, change]) => (typeof change === 'string' ? [] : [change]))
      return new Map(records.map((record) => [record._id, record as Old]))
    },
  }
}

const logFailure = (error: unknown) =>
  LoggerService({ funcName: 'Database', text: error instanceof Error ? error.message : error })

/** Breaks a summary off, so that the write need not wait for it. */
const writeComesFirst = new Error('A write comes first')

/**
 * All records of the device, in memory. Reading is synchronous and hands out frozen records, which
 * stay as they are whatever is written later. Writing changes the memory at once and the disk soon after.
 */
export class Database {
  private readonly tables: ReadonlyMap<string, Table>
  private readonly listeners = new Set<() => void>()
  /** The write that runs just now. */
  private current: Write | undefined
  /** Writes that the memory has and the disk has not, oldest first. */
  private unsaved: Write[] = []
  /** Reads and writes of the disk run one after another, in the order in which they were asked for. */
  private readonly inTurn = takingTurns()

  static async open(config: DatabaseConfig, openStorage: OpenStorage) {
    let database: Database | undefined
    const storage = await openStorage(() => database?.hearNews())
    const opening = new Database(config, new WriteLog(storage, config.schemaVersion))
    database = opening
    try {
      await opening.inTurn(() => opening.load())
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

  /** Whether some records could not be read when the database opened. */
  get hasDamage() {
    return this.log.hasDamage
  }

  /** Whether the person does not know of all of them yet. */
  get hasNewDamage() {
    return this.log.hasNewDamage
  }

  /** The records of a collection in the order of their creation; the same list until one changes. */
  all<Kept extends StoredRecord>(collection: Collection<Kept, never>): readonly Kept[] {
    return this.tableOf(collection).all()
  }

  get<Kept extends StoredRecord>(collection: Collection<Kept, never>, id: string) {
    return this.tableOf(collection).get(id)
  }

  /**
   * Runs a function that creates, updates and deletes records. Readers see its changes at once; the
   * promise settles with the function's result when the disk has them too. When the function throws or
   * the disk refuses, everything it did is undone and the promise rejects.
   *
   * When another tab has written in the meantime, its changes come first and the function runs again on
   * top of them. It therefore looks up in the database what it builds on, and does nothing else.
   */
  async write<Result>(run: () => Result): Promise<Result> {
    let result!: Result
    const write = new Write(() => {
      result = run()
      if (result instanceof Promise) throw new Error('A write cannot wait for anything')
    })
    this.perform(write)
    if (write.isEmpty) return result
    this.unsaved.push(write)
    this.announce()
    await this.inTurn(() => this.save(write))
    return result
  }

  create<Kept extends StoredRecord, Given>(collection: Collection<Kept, Given>, values: Given) {
    const record = collection.schema.accept(values)
    if (this.get(collection, record._id)) {
      throw new Error(`${collection.schema.name}: the id is taken`)
    }
    return this.put(collection, record)
  }

  /** Changes the given fields of a record, if there is one; its id stays as it is. */
  update<Kept extends StoredRecord, Given>(
    collection: Collection<Kept, Given>,
    id: string,
    changes: Partial<Given>,
  ) {
    const record = this.get(collection, id)
    return record && this.put(collection, collection.schema.amend(record, changes))
  }

  /** Changes the given fields of all records that pass the test; thousands take no time to speak of. */
  updateAll<Kept extends StoredRecord, Given>(
    collection: Collection<Kept, Given>,
    test: (record: Kept) => boolean,
    changes: Partial<Given>,
  ) {
    const { schema } = collection
    this.currentWrite().changeAll(this.tableOf(collection), (record) =>
      test(record) ? schema.amend(record, changes) : record,
    )
  }

  delete(collection: Collection<StoredRecord, never>, id: string) {
    this.currentWrite().set(this.tableOf(collection), id, undefined)
  }

  deleteAll() {
    this.currentWrite().deleteAll(this.tables.values())
  }

  /** Calls back after every change, whichever records it concerns. */
  subscribe = (listener: () => void) => {
    this.listeners.add(listener)
    return () => {
      this.listeners.delete(listener)
    }
  }

  /**
   * Takes the next step towards a short log, and answers whether there is another. With many records that
   * lasts a while, and any write breaks it off, so it is best called while nothing happens.
   */
  tidyUp() {
    return this.inTurn(async () => {
      try {
        if (this.log.hasOutdated) await this.log.removeOutdated()
        else if (this.isLogTooLong) {
          if (this.unsaved.length > 0) throw writeComesFirst
          await this.sumUp(this.untilNextWrite(this.everything()))
        } else if (this.log.hasNewDamage) await this.log.settleDamage()
      } catch (error) {
        if (error instanceof OutdatedLogError) await this.catchUp()
        else if (error !== writeComesFirst) throw error
      }
      return this.log.hasOutdated || this.isLogTooLong
    })
  }

  /** Waits for the writes that are under way. */
  close() {
    return this.inTurn(() => this.log.close())
  }

  private tableOf<Kept extends StoredRecord>({ schema }: Collection<Kept, never>): Table<Kept> {
    const table = this.tables.get(schema.name)
    if (!table) throw new Error(`${schema.name} is no collection of this database`)
    return table as Table<Kept>
  }

  private currentWrite() {
    if (!this.current) throw new Error('Records can only be changed inside a write')
    return this.current
  }

  private put<Kept extends StoredRecord>(collection: Collection<Kept, never>, record: Kept) {
    this.currentWrite().set(this.tableOf(collection), record._id, record)
    return record
  }

  private announce() {
    for (const listener of this.listeners) listener()
  }

  private perform(write: Write) {
    if (this.current) throw new Error('A write cannot start inside another one')
    this.current = write
    try {
      write.run()
    } finally {
      this.current = undefined
    }
  }

  private async save(write: Write) {
    while (this.unsaved.includes(write)) {
      try {
        await this.log.append(write.changes, { startsAnew: write.startsAnew })
        this.unsaved.shift()
      } catch (error) {
        await this.recover(write, error)
      }
    }
    if (write.failure) throw write.failure
    // Nothing of deleted records is left on the disk.
    if (write.startsAnew) await this.log.removeOutdated().catch(logFailure)
  }

  private async recover(write: Write, error: unknown) {
    try {
      if (!(error instanceof OutdatedLogError)) throw error
      await this.catchUp()
    } catch (failure) {
      this.rebase(() => {
        write.failure = failure
      })
    }
  }

  /** Changes what the unsaved writes build on, and runs them again. */
  private rebase(change: () => void) {
    const writes = this.unsaved
    for (const write of [...writes].reverse()) write.undo()
    change()
    this.unsaved = writes.filter((write) => this.repeat(write))
    this.announce()
  }

  /** Answers whether the write still has something to save. */
  private repeat(write: Write) {
    if (write.failure) return false
    try {
      this.perform(write)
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
      // Copied first, because records are brought into their present form where they are.
      if (oldVersion < schemaVersion) old = old.concat(JSON.parse(JSON.stringify(entry.changes)))
      this.prepare(entry)()
    })
    if (oldVersion === schemaVersion) return
    this.perform(new Write(() => migrate(toOldRecords(oldVersion, old), this)))
    await this.sumUp(this.everything())
  }

  private hearNews() {
    this.inTurn(() => this.catchUp()).catch(logFailure)
  }

  /** Takes over what another tab has written. */
  private async catchUp() {
    const news: (() => void)[] = []
    const isLost = await this.log.read((entry) => news.push(this.prepare(entry)))
    if (news.length === 0 && !isLost) return
    let known: Iterable<LoggedChange> = []
    this.rebase(() => {
      for (const take of news) take()
      if (isLost) known = this.everything()
    })
    // What this tab still knows may be all that is left.
    if (isLost) await this.log.append(known)
  }

  /** Brings what an entry says into its present form, which takes time, and answers how to take it over. */
  private prepare({ startsAnew, changes }: LogEntry) {
    const prepared = changes.flatMap(([collection, change]) => {
      const table = this.tables.get(collection)
      if (!table) return []
      if (typeof change === 'string') return { table, id: change, record: undefined }
      const record = table.schema.restore(change)
      // The table finds its own text far quicker than another one that says the same.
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

  /** All records as they are now, even if they change while this is read. */
  private everything(): Iterable<LoggedChange> {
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

  private *untilNextWrite(changes: Iterable<LoggedChange>) {
    for (const change of changes) {
      if (this.unsaved.length > 0) throw writeComesFirst
      yield change
    }
  }

  private sumUp(changes: Iterable<LoggedChange>) {
    return this.log.append(changes, { startsAnew: true, isSummary: true })
  }
}
