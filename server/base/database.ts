import { DatabaseSync, type SQLInputValue, type StatementSync } from 'node:sqlite'

export type { SQLInputValue } from 'node:sqlite'

let database: DatabaseSync | undefined
const statements = new Map<string, StatementSync>()
const tables: string[] = []

/** Registers the SQL that makes a table; it runs whenever a database is opened. */
export function defineTable(sql: string): void {
  tables.push(sql)
}

/** The one database of the process: a file, or ':memory:' for data that end with it. */
export function openDatabase(file: string): void {
  closeDatabase()
  database = new DatabaseSync(file)
  // With a write-ahead log a killed process loses nothing that was committed.
  database.exec('PRAGMA journal_mode = WAL; PRAGMA synchronous = NORMAL')
  for (const sql of tables) database.exec(sql)
}

export function closeDatabase(): void {
  statements.clear()
  database?.close()
  database = undefined
}

function opened(): DatabaseSync {
  if (!database) throw new Error('No database is open')
  return database
}

function prepared(sql: string): StatementSync {
  const known = statements.get(sql)
  if (known) return known
  const statement = opened().prepare(sql)
  statements.set(sql, statement)
  return statement
}

export function query<Row>(sql: string, ...values: SQLInputValue[]): Row[] {
  return prepared(sql).all(...values) as Row[]
}

export function run(sql: string, ...values: SQLInputValue[]): void {
  prepared(sql).run(...values)
}

let changedFor = new Set<string>()
let onCommit: (accountIds: ReadonlySet<string>) => void = () => {}

/** Says whose view of the data a write changes; they hear of it when the write is committed. */
export function announceTo(accountIds: Iterable<string>): void {
  for (const id of accountIds) changedFor.add(id)
}

/** The live connections listen here: every committed change passes this one place. */
export function listenToCommits(listener: typeof onCommit): void {
  onCommit = listener
}

/**
 * Runs one request's whole work. It is stored completely or, when it throws, not at all, and since
 * it never waits, no other request sees it half done.
 */
export function transaction<Result>(work: () => Result): Result {
  changedFor = new Set()
  opened().exec('BEGIN')
  let result: Result
  try {
    result = work()
    opened().exec('COMMIT')
  } catch (error) {
    opened().exec('ROLLBACK')
    throw error
  }
  if (changedFor.size > 0) onCommit(changedFor)
  return result
}
