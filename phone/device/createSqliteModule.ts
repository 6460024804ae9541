/*
 * Answers the native calls of `expo-sqlite` with Node's synchronous database behind async methods.
 * A NativeDatabase prepares a query into a NativeStatement, whose runAsync executes it and buffers
 * the rows. stepAsync and getAllAsync then take rows from that buffer, so they depend on an
 * earlier run.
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
    statement.prepared.setReturnArrays(true)
  }

  async isInTransactionAsync() {
    return this.connection.isTransaction
  }

  async closeAsync() {
    this.connection.close()
  }
}

/** Reads all rows at once, whereas a phone reads them one by one. */
class NativeStatement {
  prepared?: StatementSync
  private rows: unknown[] = []

  async runAsync(database: NativeDatabase, values: Values, _: object, isList: boolean) {
    // A list arrives as an object keyed by index: {0: 'a', 1: 'b'} becomes the positional
    // arguments 'a' and 'b'. Otherwise the object itself binds named parameters.
    const parameters = isList ? Object.values(values) : [values]
    this.rows = this.prepared?.all(...(parameters as SQLInputValue[])) ?? []
    const result = database.connection.prepare(
      'SELECT last_insert_rowid() AS lastInsertRowId, changes() AS changes',
    )
    // Of three rows, the first is returned here and two stay in the buffer for later calls.
    return { ...result.get(), firstRowValues: this.rows.shift() ?? [] }
  }

  async stepAsync() {
    return this.rows.shift()
  }

  async getAllAsync() {
    return this.rows.splice(0)
  }

  async resetAsync() {}

  async getColumnNamesAsync() {
    return this.prepared?.columns().map(({ name }) => name)
  }

  async finalizeAsync() {}
}

/**
 * Creates the native part of `expo-sqlite`, which uses Node's SQLite and stores its files in the given
 * folder.
 */
export const createSqliteModule = (folder: string) => ({
  defaultDatabaseDirectory: join(folder, 'SQLite'),
  ensureDatabasePathExistsAsync: async () => {},
  NativeDatabase,
  NativeStatement,
})
