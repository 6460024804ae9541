import { randomUUID } from 'node:crypto'
import { rmSync } from 'node:fs'
import { join } from 'node:path'
import { DatabaseSync, type SQLInputValue } from 'node:sqlite'

/** Replaces `expo-sqlite` in tests. Uses Node's own SQLite, with files in memory. */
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

/** A connection to each file in memory. SQLite deletes such a file when its last connection closes. */
const openFiles = new Map<string, DatabaseSync>()

/** Makes file names unique, because test files in the same process share SQLite's memory. */
const processFileId = randomUUID()

let realFolder: string | undefined

/** Uses real files in this folder from now on, for tests that damage files. */
export function storeFilesIn(path: string) {
  realFolder = path
}

export async function deleteDatabaseAsync(name: string) {
  if (realFolder) return rmSync(join(realFolder, name))
  openFiles.get(name)?.close()
  openFiles.delete(name)
}

export async function openDatabaseAsync(name: string) {
  if (realFolder) return new SQLiteDatabase(new DatabaseSync(join(realFolder, name)))
  const file = `file:${processFileId}-${name}?mode=memory&cache=shared`
  if (!openFiles.has(name)) openFiles.set(name, new DatabaseSync(file))
  return new SQLiteDatabase(new DatabaseSync(file))
}
