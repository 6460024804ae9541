import type { SQLInputValue } from 'node:sqlite'
import { announceTo, defineTable, query, run } from './database.ts'
import { join, Sql, sql } from './sql.ts'

export interface Stored {
  _id: string
}

interface Options<Entry, Column> {
  name: string
  /** The fields that records are looked up by, together as they are asked for; SQL sees them as columns. */
  indexes: readonly (readonly Column[])[]
  /** The accounts whose live data a change of the record touches. */
  audience: (entry: Entry) => Iterable<string>
}

export interface Collection<Entry extends Stored, Column extends keyof Entry> {
  get(id: string | null | undefined): Entry | undefined
  /** In the order in which the records were first stored. */
  find(where: Partial<Pick<Entry, Column>>): Entry[]
  put(entry: Entry): void
  remove(entry: Entry): void
}

const toValue = (value: unknown): SQLInputValue =>
  typeof value === 'boolean' ? Number(value) : ((value ?? null) as SQLInputValue)

/** Turns rows of a query over a collection's table back into its records. */
export function toRecords<Entry>(rows: { doc: string }[]): Entry[] {
  return rows.map(({ doc }) => JSON.parse(doc) as Entry)
}

/** Records kept as JSON text in a table of their own, with a column for every indexed field. */
export function defineCollection<Entry extends Stored, Column extends keyof Entry & string>({
  name,
  indexes,
  audience,
}: Options<Entry, Column>): Collection<Entry, Column> {
  const columns = [...new Set(indexes.flat())].map(
    (field) => `, "${field}" GENERATED ALWAYS AS (doc ->> '$.${field}') VIRTUAL`,
  )
  defineTable(
    `CREATE TABLE IF NOT EXISTS ${name} (id TEXT PRIMARY KEY, doc TEXT NOT NULL${columns.join('')})`,
  )
  for (const fields of indexes) {
    const index = `${name}_${fields.join('_')}`
    defineTable(`CREATE INDEX IF NOT EXISTS ${index} ON ${name} (${fields.join(', ')})`)
  }

  const table = new Sql(name)
  return {
    get(id) {
      if (!id) return undefined
      return toRecords<Entry>(query(sql`SELECT doc FROM ${table} WHERE id = ${id}`))[0]
    },
    find(where) {
      const conditions = Object.entries(where).map(
        ([field, value]) => sql`${new Sql(field)} IS ${toValue(value)}`,
      )
      const wanted = join([sql`TRUE`, ...conditions], ' AND ')
      return toRecords(query(sql`SELECT doc FROM ${table} WHERE ${wanted} ORDER BY rowid`))
    },
    put(entry) {
      run(sql`INSERT INTO ${table} (id, doc) VALUES (${entry._id}, ${JSON.stringify(entry)})
        ON CONFLICT (id) DO UPDATE SET doc = excluded.doc`)
      announceTo(audience(entry))
    },
    remove(entry) {
      run(sql`DELETE FROM ${table} WHERE id = ${entry._id}`)
      announceTo(audience(entry))
    },
  }
}
