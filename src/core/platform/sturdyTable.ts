import { deleteDatabaseAsync, openDatabaseAsync, type SQLiteDatabase } from 'expo-sqlite'
import { takingTurns } from '@/core/utils/takingTurns'
import { copyReadable, isDamage } from './copyReadable'

interface Table {
  /** The name of its first file. */
  file: string
  name: string
  /** As SQL has them. Who reads one names it again with AS: a flipped bit may have made a letter large. */
  columns: string
  /** An SQL statement that notes in the table that some of it could not be read. */
  noteLoss?: string
}

/**
 * Says in a file that it holds all that could be read of the one before. When all before the last one are
 * deleted, the first says how many there were: so many times as much. No flipped bit makes that of nothing.
 */
const FILLED = 1000

async function readMark(name: string) {
  const database = await openDatabaseAsync(name)
  try {
    const [state] = await database.getAllAsync<{ user_version: number }>('PRAGMA user_version')
    return state?.user_version ?? 0
  } catch (error) {
    if (isDamage(error)) return FILLED
    throw error
  } finally {
    await database.closeAsync()
  }
}

/**
 * A table in a SQLite file of its own. One flipped bit can be enough for SQLite to give none of it or to
 * take nothing more. What can still be read then moves to another file, and everything goes on there. The
 * damaged one stays: somebody may still rescue something from it.
 */
export class SturdyTable {
  private opening: Promise<SQLiteDatabase> | undefined
  /** Counts the files. */
  private number = 1
  /** Whether the first one only leads to the last. */
  private isFirstDeleted = false
  private readonly inTurn = takingTurns()

  constructor(private readonly table: Table) {}

  /** Acts on the table, and once more if it had to move. */
  async run<Result>(act: (database: SQLiteDatabase) => Promise<Result>): Promise<Result> {
    const database = await this.open()
    try {
      return await act(database)
    } catch (error) {
      return act(await this.inTurn(() => this.moveFrom(database, error)))
    }
  }

  /** Deletes the files that were left. What cannot go now goes another time. */
  async forgetDamaged() {
    if (this.number === 1) return
    const remove = (number: number) =>
      deleteDatabaseAsync(this.nameOf(number)).then(
        () => true,
        () => false,
      )
    this.isFirstDeleted ||= await remove(1)
    if (!this.isFirstDeleted) return
    // A start goes from file to file, so it has to know the way before any between them goes.
    const first = await openDatabaseAsync(this.nameOf(1))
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
    this.opening ??= this.openLast()
    try {
      return await this.opening
    } catch (error) {
      this.opening = undefined
      throw error
    }
  }

  private nameOf(number: number) {
    return number === 1 ? this.table.file : `${number}-${this.table.file}`
  }

  private async openLast(): Promise<SQLiteDatabase> {
    const count = (await readMark(this.nameOf(1))) / FILLED
    this.isFirstDeleted = count > 1 && Number.isInteger(count)
    this.number = this.isFirstDeleted ? count : 1
    // Nothing but a file that was filled has a mark, and a flipped bit leaves some of it.
    while ((await readMark(this.nameOf(this.number + 1))) !== 0) this.number += 1
    const database = await openDatabaseAsync(this.nameOf(this.number))
    try {
      await this.prepare(database)
      return database
    } catch (error) {
      if (!isDamage(error)) throw error
      return this.fillNext(database)
    }
  }

  /**
   * A write-ahead log would be quicker, but a phone ends apps without a word: weeks of writes stay in that
   * log, and one flipped bit in it takes all that came after, without a trace.
   */
  private async prepare(database: SQLiteDatabase) {
    const { name, columns } = this.table
    await database.execAsync(`
      PRAGMA journal_mode = TRUNCATE;
      PRAGMA synchronous = FULL;
      CREATE TABLE IF NOT EXISTS ${name} (${columns});
    `)
    // SQLite goes astray in a damaged file without a word: it finds no row to delete, or writes over others.
    const [found] = await database.getAllAsync<{ integrity_check: string }>(
      'PRAGMA integrity_check(1)',
    )
    if (found?.integrity_check !== 'ok') throw new Error('The file is malformed')
  }

  private async moveFrom(database: SQLiteDatabase, error: unknown) {
    const present = await this.open()
    // Somebody else has met with the damage before, and the file was closed.
    if (present !== database) return present
    if (!isDamage(error)) throw error
    this.opening = this.fillNext(database)
    return this.open()
  }

  private async fillNext(damaged: SQLiteDatabase) {
    const next = await openDatabaseAsync(this.nameOf(this.number + 1))
    await this.prepare(next)
    await next.withTransactionAsync(async () => {
      const isComplete = await copyReadable(damaged, next, this.table.name)
      if (!isComplete && this.table.noteLoss) await next.execAsync(this.table.noteLoss)
      await next.execAsync(`PRAGMA user_version = ${FILLED}`)
    })
    this.number += 1
    await damaged.closeAsync().catch(() => undefined)
    return next
  }
}
