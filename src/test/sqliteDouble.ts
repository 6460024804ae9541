import { randomUUID } from 'node:crypto'
import { rmSync } from 'node:fs'
import { join } from 'node:path'
import { DatabaseSync, type SQLInputValue } from 'node:sqlite'

/** Stands in for `expo-sqlite` in tests: the same calls over Node's own SQLite, on a disk in memory. */
export class SQLiteDatabase {
  constructor(private readonly connection: DatabaseSync) {}

  async execAsync(source: string) {
    this.connection.exec(source)
  }

  async runAsync(source: string, ...values: SQLInputValue[]) {
    return this.connection.prepare(source).run(...values)
  }

  async getAllAsync(source: string, ...values: SQLInputValue[]) {
    return this.connection.prepare(source).all(...values)
  }

  async withTransactionAsync(task: () => Promise<void>) {
    await this.execAsync('BEGIN')
    try {
      await task()
      await this.execAsync('COMMIT')
    } catch (error) {
      await this.execAsync('ROLLBACK')
      throw error
    }
  }

  async closeAsync() {
    this.connection.close()
  }
}

/** What keeps each file while nobody has it open. */
const disk = new Map<string, DatabaseSync>()

/** Test files that run in one process see each other's memory. */
const diskName = randomUUID()

let folder: string | undefined

/** For a test that damages files: from now on they are real ones, in this folder. */
export function keepFilesIn(path: string) {
  folder = path
}

export async function deleteDatabaseAsync(name: string) {
  if (folder) return rmSync(join(folder, name))
  disk.get(name)?.close()
  disk.delete(name)
}

export async function openDatabaseAsync(name: string) {
  if (folder) return new SQLiteDatabase(new DatabaseSync(join(folder, name)))
  const file = `file:${diskName}-${name}?mode=memory&cache=shared`
  if (!disk.has(name)) disk.set(name, new DatabaseSync(file))
  return new SQLiteDatabase(new DatabaseSync(file))
}
