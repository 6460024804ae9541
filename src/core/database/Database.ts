import { LoggerService } from '@/core/utils/logger'
import {
  type LogEntry,
  type LogStorage,
  LostLogError,
  type OpenStorage,
  type StoredRecord,
} from './log'
import type { Collection } from './schema'
import { Table } from './Table'
import { Write } from './Write'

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

/**
 * Opening reads the whole log, so one that has grown beyond this is written anew. That costs as much
 * as there are records, and waits until as many changes have come in.
 */
const MAX_LOGGED_ENTRIES = 300
const MAX_LOGGED_CHANGES = 1_000

const countChanges = (entries: readonly LogEntry[]) =>
  entries
    .flatMap((entry) => Object.values(entry.changes))
    .reduce((sum, { put, deleted }) => sum + put.length + deleted.length, 0)

/** Taken before the log is replayed, which brings its records into their present form. */
function copyOldRecords(schemaVersion: number, entries: readonly LogEntry[]): OldRecords {
  const copies: readonly LogEntry[] = JSON.parse(JSON.stringify(entries))
  return {
    schemaVersion,
    of<Old extends StoredRecord>({ schema }: Collection<StoredRecord, never>) {
      const records = copies.flatMap((entry) => entry.changes[schema.name]?.put ?? [])
      return new Map(records.map((record) => [record._id, record as Old]))
    },
  }
}

const logFailure = (error: unknown) =>
  LoggerService({ funcName: 'Database', text: error instanceof Error ? error.message : error })

/**
 * All records of the device, in memory. Reading is synchronous and hands out frozen records, which
 * stay as they are whatever is written later. Writing changes the memory at once and the disk soon after.
 */
export class Database {
  private readonly tables: ReadonlyMap<string, Table>
  private readonly storage: Promise<LogStorage>
  private readonly listeners = new Set<() => void>()
  /** The write that runs just now. */
  private current: Write | undefined
  /** Writes that the memory has and the disk has not, oldest first. */
  private unsaved: Write[] = []
  private lastTurn: Promise<unknown> = Promise.resolve()

  static async open(config: DatabaseConfig, openStorage: OpenStorage) {
    const database = new Database(config, openStorage)
    try {
      await database.inTurn(() => database.load())
      return database
    } catch (error) {
      await database.close().catch(() => undefined)
      throw error
    }
  }

  private constructor(
    private readonly config: DatabaseConfig,
    openStorage: OpenStorage,
  ) {
    this.tables = new Map(config.collections.map(({ schema }) => [schema.name, new Table(schema)]))
    this.storage = openStorage(() => this.catchUp())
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
   */
  async write<Result>(run: () => Result): Promise<Result> {
    const { write, result } = this.change(run)
    if (write.isEmpty) return result
    const entry = write.toLogEntry(this.config.schemaVersion)
    this.unsaved.push(write)
    this.announce()
    await this.inTurn(() => this.save(write, entry))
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
    if (!record) return undefined
    return this.put(collection, collection.schema.amend(record, { ...changes, _id: undefined }))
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

  /** Waits for the writes that are under way. */
  close() {
    return this.inTurn(async () => (await this.storage).close())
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

  /** Reads and writes of the disk run one after another, in the order in which they were asked for. */
  private inTurn<Result>(task: () => Promise<Result>): Promise<Result> {
    const turn = this.lastTurn.then(task)
    this.lastTurn = turn.catch(() => undefined)
    return turn
  }

  /** Runs a function whose changes all happen or, when it throws, none. */
  private change<Result>(run: () => Result) {
    if (this.current) throw new Error('A write cannot start inside another one')
    const write = new Write()
    this.current = write
    try {
      const result = run()
      if (result instanceof Promise) throw new Error('A write cannot wait for anything')
      return { write, result }
    } catch (error) {
      write.undo()
      throw error
    } finally {
      this.current = undefined
    }
  }

  private async save(write: Write, entry: LogEntry) {
    if (!this.unsaved.includes(write)) {
      throw new Error('The write was undone, because the records it built on have changed')
    }
    try {
      const storage = await this.storage
      await storage.append(entry)
      this.unsaved.shift()
    } catch (error) {
      this.undoUnsaved()
      this.announce()
      throw error
    }
  }

  private undoUnsaved() {
    for (const write of this.unsaved.reverse()) write.undo()
    this.unsaved = []
  }

  private async load() {
    const entries = await this.readNews()
    const schemaVersion = entries.at(-1)?.schemaVersion ?? this.config.schemaVersion
    if (schemaVersion < this.config.schemaVersion) {
      const old = copyOldRecords(schemaVersion, entries)
      this.replay(entries)
      this.change(() => this.config.migrate(old, this))
      await this.logEverything({ startsAnew: true })
      return
    }
    this.replay(entries)
    if (this.isTooLong(entries)) await this.logEverything({ startsAnew: true }).catch(logFailure)
  }

  private isTooLong(entries: readonly LogEntry[]) {
    const recordCount = [...this.tables.values()].flatMap((table) => table.all()).length
    return (
      entries.length > MAX_LOGGED_ENTRIES ||
      countChanges(entries.slice(1)) > Math.max(recordCount, MAX_LOGGED_CHANGES)
    )
  }

  /** Takes over what another tab has written. After a failure the next write is refused and tries again. */
  private catchUp() {
    return this.inTurn(async () => {
      try {
        this.replay(await this.readNews())
      } catch (error) {
        logFailure(error)
        if (error instanceof LostLogError) await this.saveEverything()
      }
    }).catch(logFailure)
  }

  /** What this tab still knows may be all that is left, but another one may have begun anew. */
  private async saveEverything() {
    this.undoUnsaved()
    this.announce()
    await this.logEverything({ startsAnew: false })
  }

  private async readNews() {
    const storage = await this.storage
    const entries = await storage.read()
    if (entries.some((entry) => entry.schemaVersion > this.config.schemaVersion)) {
      // Nothing may be written any more from what this version knows.
      await storage.close()
      throw new Error('A newer version of the app has written the records')
    }
    return entries
  }

  private replay(entries: readonly LogEntry[]) {
    if (entries.length === 0) return
    this.undoUnsaved()
    for (const entry of entries) this.apply(entry)
    this.announce()
  }

  private apply({ startsAnew, changes }: LogEntry) {
    for (const table of this.tables.values()) {
      if (startsAnew) table.clear()
      const { put = [], deleted = [] } = changes[table.schema.name] ?? {}
      for (const record of put) table.set(record._id, table.schema.restore(record))
      for (const id of deleted) table.set(id, undefined)
    }
  }

  private async logEverything({ startsAnew }: Pick<LogEntry, 'startsAnew'>) {
    const changes = [...this.tables.values()].map((table) => [
      table.schema.name,
      { put: table.all(), deleted: [] },
    ])
    const storage = await this.storage
    await storage.append({
      schemaVersion: this.config.schemaVersion,
      startsAnew,
      changes: Object.fromEntries(changes),
    })
  }
}
