import { DatabaseSync, type SQLInputValue, type StatementSync } from 'node:sqlite'
import type { Sql } from './sql.ts'

let database: DatabaseSync | undefined
const statements = new Map<string, StatementSync>()
/** Limits the cache of prepared statements. Every combination of filters needs its own statement. */
const MAX_STATEMENTS = 1000

type SqlFunction = (...values: never[]) => SQLInputValue

const setupStatements: string[] = []
const sqlFunctions = new Map<string, SqlFunction>()

/** Registers a statement that runs whenever the database is opened, such as CREATE TABLE. */
export function addSetupStatement(sql: string): void {
  setupStatements.push(sql)
}

/** Makes a function available in SQL queries. It must always return the same result for the same arguments. */
export function defineSqlFunction(name: string, sqlFunction: SqlFunction): void {
  sqlFunctions.set(name, sqlFunction)
}

/** Opens a database file. The special name ":memory:" creates a temporary database. */
export function openDatabase(file: string): void {
  closeDatabase()
  database = new DatabaseSync(file)
  // Keeps all committed data if the process is killed or the power fails.
  database.exec('PRAGMA journal_mode = WAL; PRAGMA synchronous = FULL')
  for (const [name, sqlFunction] of sqlFunctions) {
    database.function(name, { deterministic: true }, sqlFunction as () => SQLInputValue)
  }
  for (const sql of setupStatements) database.exec(sql)
}

export function closeDatabase(): void {
  statements.clear()
  database?.close()
  database = undefined
}

function getDatabase(): DatabaseSync {
  if (!database) throw new Error('No database is open')
  return database
}

function prepare(sql: string): StatementSync {
  const cached = statements.get(sql)
  if (cached) return cached
  if (statements.size >= MAX_STATEMENTS) statements.clear()
  const statement = getDatabase().prepare(sql)
  statements.set(sql, statement)
  return statement
}

export function queryRows<Row>({ text, values }: Sql): Row[] {
  return prepare(text).all(...values) as Row[]
}

/** Returns each row as an array of values. For large results, this is three times as fast as `queryRows`. */
export function queryRowsAsArrays<Row extends unknown[]>({ text, values }: Sql): Row[] {
  const statement = prepare(text)
  statement.setReturnArrays(true)
  return statement.all(...values) as unknown[] as Row[]
}

export function executeSql({ text, values }: Sql): void {
  prepare(text).run(...values)
}

let changedAccountIds = new Set<string>()
let commitListener: (accountIds: ReadonlySet<string>) => void = () => {}

/**
 * Marks accounts whose data has changed in the current database transaction. After the commit, the commit
 * listener receives their ids.
 */
export function markAccountsChanged(accountIds: Iterable<string>): void {
  for (const id of accountIds) changedAccountIds.add(id)
}

/** Sets the function that is called after each commit with the ids of the accounts whose data has changed. */
export function setCommitListener(listener: typeof commitListener): void {
  commitListener = listener
}

/**
 * Runs a function in a database transaction. If the function throws an error, none of its writes are stored.
 * It must be synchronous, because all requests share one database connection.
 */
export function runInTransaction<Result>(work: () => Result): Result {
  changedAccountIds = new Set()
  getDatabase().exec('BEGIN')
  let result: Result
  try {
    result = work()
    getDatabase().exec('COMMIT')
  } catch (error) {
    getDatabase().exec('ROLLBACK')
    throw error
  }
  if (changedAccountIds.size > 0) commitListener(changedAccountIds)
  return result
}
