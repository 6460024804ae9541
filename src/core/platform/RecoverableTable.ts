import { deleteDatabaseAsync, openDatabaseAsync, type SQLiteDatabase } from 'expo-sqlite'
import { createTaskQueue } from '@/core/utils/createTaskQueue'
import { copyReadableRows, isDamageError } from './copyReadableRows'

interface TableOptions {
  /** The name of the database file. If it is damaged, its replacement gets a number in front: "2-items.db". */
  file: string
  name: string
  /**
   * The column definitions in SQL. Queries must name each column with `AS`, because damage can change the
   * column names in the file.
   */
  columns: string
  /** An SQL statement that runs if rows were lost, to record the loss in the table. */
  recordLossSql?: string
}

/**
 * Marks complete files. A replacement file stores this number as its `user_version` after all readable rows
 * have been copied into it. When the damaged files are deleted, the first file stores this number multiplied by
 * the number of the current file.
 *
 * The results are never powers of two, because a single flipped bit could turn 0 into a power of two.
 */
const FILLED = 1000

async function readUserVersion(name: string) {
  const database = await openDatabaseAsync(name)
  try {
    const [state] = await database.getAllAsync<{ user_version: number }>('PRAGMA user_version')
    return state?.user_version ?? 0
  } catch (error) {
    if (isDamageError(error)) return FILLED
    throw error
  } finally {
    await database.closeAsync()
  }
}

/**
 * A table in a separate SQLite file that can recover from damage. A single flipped bit can make a SQLite file
 * unreadable or read-only. All readable rows are then copied to a new file, and the app continues with that
 * file. The damaged file is kept, because an expert may be able to recover more data from it.
 */
export class RecoverableTable {
  private opening: Promise<SQLiteDatabase> | undefined
  /** The number of the current file. */
  private number = 1
  /**
   * Whether the damaged first file has been deleted. A new file with its name then stores the number of the
   * current file.
   */
  private isFirstDeleted = false
  private readonly runInQueue = createTaskQueue()

  constructor(private readonly table: TableOptions) {}

  /**
   * Runs an operation on the database. If the file is damaged, copies the table to a new file and tries again.
   */
  async run<Result>(operation: (database: SQLiteDatabase) => Promise<Result>): Promise<Result> {
    const database = await this.open()
    try {
      return await operation(database)
    } catch (error) {
      return operation(await this.runInQueue(() => this.replaceDamaged(database, error)))
    }
  }

  /** Deletes all damaged files. If a file cannot be deleted now, the next call tries again. */
  async deleteDamagedFiles() {
    if (this.number === 1) return
    const remove = (number: number) =>
      deleteDatabaseAsync(this.getFileName(number)).then(
        () => true,
        () => false,
      )
    this.isFirstDeleted ||= await remove(1)
    if (!this.isFirstDeleted) return
    // `openCurrentFile` opens file 2, 3 and so on until one is missing. Store the number of the current file
    // before deleting the files in between.
    const first = await openDatabaseAsync(this.getFileName(1))
    await first.execAsync(`PRAGMA user_version = ${FILLED * this.number}`)
    await first.closeAsync()
    for (let number = 2; number < this.number; number++) await remove(number)
  }

  async close() {
    const database = await this.open()
    this.opening = undefined
    await database.closeAsync()
  }

  private async open() {
    this.opening ??= this.openCurrentFile()
    try {
      return await this.opening
    } catch (error) {
      this.opening = undefined
      throw error
    }
  }

  private getFileName(number: number) {
    return number === 1 ? this.table.file : `${number}-${this.table.file}`
  }

  private async openCurrentFile(): Promise<SQLiteDatabase> {
    const count = (await readUserVersion(this.getFileName(1))) / FILLED
    this.isFirstDeleted = count > 1 && Number.isInteger(count)
    this.number = this.isFirstDeleted ? count : 1
    // Complete files have a `user_version` other than 0. Do not compare the exact value, because damage may
    // have changed it.
    while ((await readUserVersion(this.getFileName(this.number + 1))) !== 0) this.number += 1
    const database = await openDatabaseAsync(this.getFileName(this.number))
    try {
      await this.prepare(database)
      return database
    } catch (error) {
      if (!isDamageError(error)) throw error
      return this.copyToNextFile(database)
    }
  }

  /**
   * Creates the table and checks the file. Does not use a write-ahead log, although it would be faster: phones
   * kill apps without closing the database, so the log can contain weeks of writes, and a single flipped bit
   * would silently discard all writes after it.
   */
  private async prepare(database: SQLiteDatabase) {
    const { name, columns } = this.table
    await database.execAsync(`
      PRAGMA journal_mode = TRUNCATE;
      PRAGMA synchronous = FULL;
      CREATE TABLE IF NOT EXISTS ${name} (${columns});
    `)
    // SQLite does not always report damage by itself. It may miss some rows or overwrite others.
    const [found] = await database.getAllAsync<{ integrity_check: string }>(
      'PRAGMA integrity_check(1)',
    )
    if (found?.integrity_check !== 'ok') throw new Error('The file is malformed')
  }

  private async replaceDamaged(database: SQLiteDatabase, error: unknown) {
    const current = await this.open()
    // Another operation has already replaced the damaged file.
    if (current !== database) return current
    if (!isDamageError(error)) throw error
    this.opening = this.copyToNextFile(database)
    return this.open()
  }

  private async copyToNextFile(damaged: SQLiteDatabase) {
    const next = await openDatabaseAsync(this.getFileName(this.number + 1))
    await this.prepare(next)
    await next.withTransactionAsync(async () => {
      const isComplete = await copyReadableRows(damaged, next, this.table.name)
      if (!isComplete && this.table.recordLossSql) await next.execAsync(this.table.recordLossSql)
      await next.execAsync(`PRAGMA user_version = ${FILLED}`)
    })
    this.number += 1
    await damaged.closeAsync().catch(() => undefined)
    return next
  }
}
