import { DatabaseSync, type SQLInputValue, type StatementSync } from 'node:sqlite'
import type { Sql } from './sql.ts'

let database: DatabaseSync | undefined
const statements = new Map<string, StatementSync>()
/** Far more than are in use: filters can be put together in many ways. */
const MOST_STATEMENTS = 1000
type Rule = (...values: never[]) => SQLInputValue

const tables: string[] = []
const functions = new Map<string, Rule>()

/** Registers the SQL that makes a table; it runs whenever a database is opened. */
export function defineTable(sql: string): void {
  tables.push(sql)
}

/** Lets SQL ask for a rule that stands in the code; equal values must always give the same. */
export function defineFunction(name: string, rule: Rule): void {
  functions.set(name, rule)
}

/** The one database of the process: a file, or ':memory:' for data that end with it. */
export function openDatabase(file: string): void {
  closeDatabase()
  database = new DatabaseSync(file)
  // With a write-ahead log a killed process loses nothing that was committed.
  database.exec('PRAGMA journal_mode = WAL; PRAGMA synchronous = NORMAL')
  for (const [name, rule] of functions) {
    database.function(name, { deterministic: true }, rule as () => SQLInputValue)
  }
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
  if (statements.size >= MOST_STATEMENTS) statements.clear()
  const statement = opened().prepare(sql)
  statements.set(sql, statement)
  return statement
}

export function query<Row>({ text, values }: Sql): Row[] {
  return prepared(text).all(...values) as Row[]
}

/** Each row as a list of its values: a hundred thousand objects take three times as long. */
export function queryLists<Row extends unknown[]>({ text, values }: Sql): Row[] {
  const statement = prepared(text)
  statement.setReturnArrays(true)
  return statement.all(...values) as unknown[] as Row[]
}

export function run({ text, values }: Sql): void {
  prepared(text).run(...values)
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
