/*
 * Lets the JavaScript half of `expo-sqlite` work on real database files through `node:sqlite`. The
 * caller creates a NativeStatement, has prepareAsync fill it, and then runs it with the same
 * database. Results wait in the statement's rows until they are taken, and each run replaces what
 * was left.
 */
import { join } from 'node:path'
import { DatabaseSync, type SQLInputValue, type StatementSync } from 'node:sqlite'

type Values = Record<string, SQLInputValue>

class NativeDatabase {
  readonly connection: DatabaseSync

  constructor(path: string) {
    this.connection = new DatabaseSync(path)
  }

  async initAsync() {}

  async execAsync(source: string) {
    this.connection.exec(source)
  }

  async prepareAsync(statement: NativeStatement, source: string) {
    statement.prepared = this.connection.prepare(source)
    // Rows become arrays in column order, so two columns of the same name both keep their values.
    statement.prepared.setReturnArrays(true)
  }

  async isInTransactionAsync() {
    return this.connection.isTransaction
  }

  async closeAsync() {
    this.connection.close()
  }
}

/** Reads all rows at once, where a phone goes from one to the next. */
class NativeStatement {
  prepared?: StatementSync
  private rows: unknown[] = []

  async runAsync(database: NativeDatabase, values: Values, _: object, isList: boolean) {
    const given = isList ? Object.values(values) : [values]
    this.rows = this.prepared?.all(...(given as SQLInputValue[])) ?? []
    // Both functions describe the latest write on this connection, so they are read before another
    // write can happen. After a SELECT they still describe the write before it.
    const result = database.connection.prepare(
      'SELECT last_insert_rowid() AS lastInsertRowId, changes() AS changes',
    )
    return { ...result.get(), firstRowValues: this.rows.shift() ?? [] }
  }

  async stepAsync() {
    return this.rows.shift()
  }

  async getAllAsync() {
    // Empties the buffer as well, so a second call returns an empty list.
    return this.rows.splice(0)
  }

  async resetAsync() {}

  async getColumnNamesAsync() {
    return this.prepared?.columns().map(({ name }) => name)
  }

  async finalizeAsync() {}
}

/** The native half of `expo-sqlite` over Node's SQLite, with its files in the given folder. */
export const createSqliteModule = (folder: string) => ({
  defaultDatabaseDirectory: join(folder, 'SQLite'),
  ensureDatabasePathExistsAsync: async () => {},
  NativeDatabase,
  NativeStatement,
})
