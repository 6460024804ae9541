import type { SQLInputValue } from 'node:sqlite'
import { addSetupStatement, executeSql, markAccountsChanged, queryRows } from './database.ts'
import { joinSql, Sql, sql } from './sql.ts'

export interface StoredRecord {
  _id: string
}

interface Options<Entry, Column> {
  name: string
  /** The combinations of fields to index. Queries can use each of these fields as a column. */
  indexes: readonly (readonly Column[])[]
  /** Returns the ids of the accounts whose devices must be notified when the record changes. */
  audience: (entry: Entry) => Iterable<string>
}

export interface Collection<Entry extends StoredRecord, Column extends keyof Entry> {
  get(id: string | null | undefined): Entry | undefined
  /** Returns the matching records, oldest first. */
  find(where: Partial<Pick<Entry, Column>>): Entry[]
  put(entry: Entry): void
  remove(entry: Entry): void
}

const toSqlValue = (value: unknown): SQLInputValue =>
  typeof value === 'boolean' ? Number(value) : ((value ?? null) as SQLInputValue)

export function parseRecords<Entry>(rows: { doc: string }[]): Entry[] {
  return rows.map(({ doc }) => JSON.parse(doc) as Entry)
}

/** Defines a database table that stores records as JSON, with a column for each indexed field. */
export function defineCollection<Entry extends StoredRecord, Column extends keyof Entry & string>({
  name,
  indexes,
  audience,
}: Options<Entry, Column>): Collection<Entry, Column> {
  const columns = [...new Set(indexes.flat())].map(
    (field) => `, "${field}" GENERATED ALWAYS AS (doc ->> '$.${field}') VIRTUAL`,
  )
  addSetupStatement(
    `CREATE TABLE IF NOT EXISTS ${name} (id TEXT PRIMARY KEY, doc TEXT NOT NULL${columns.join('')})`,
  )
  for (const fields of indexes) {
    const index = `${name}_${fields.join('_')}`
    addSetupStatement(`CREATE INDEX IF NOT EXISTS ${index} ON ${name} (${fields.join(', ')})`)
  }

  const table = new Sql(name)
  return {
    get(id) {
      if (!id) return undefined
      return parseRecords<Entry>(queryRows(sql`SELECT doc FROM ${table} WHERE id = ${id}`))[0]
    },
    find(where) {
      const conditions = Object.entries(where).map(
        ([field, value]) => sql`${new Sql(field)} IS ${toSqlValue(value)}`,
      )
      const condition = joinSql([sql`TRUE`, ...conditions], ' AND ')
      return parseRecords(
        queryRows(sql`SELECT doc FROM ${table} WHERE ${condition} ORDER BY rowid`),
      )
    },
    put(entry) {
      executeSql(sql`INSERT INTO ${table} (id, doc) VALUES (${entry._id}, ${JSON.stringify(entry)})
        ON CONFLICT (id) DO UPDATE SET doc = excluded.doc`)
      markAccountsChanged(audience(entry))
    },
    remove(entry) {
      executeSql(sql`DELETE FROM ${table} WHERE id = ${entry._id}`)
      markAccountsChanged(audience(entry))
    },
  }
}
