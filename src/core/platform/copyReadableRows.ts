import type { SQLiteDatabase } from 'expo-sqlite'

/**
 * SQLite's error messages for a damaged file. "readonly" means damage too, because the app has permission to
 * write to all of its files.
 */
const DAMAGE = /malformed|not a database|unsupported file format|no (such )?column|readonly/

export const isDamageError = (error: unknown) => DAMAGE.test(String(error))

type Row = Record<string, string | number | null>

const BATCH_SIZE = 50
/** The maximum number of rows to look up one by one between two damaged pages. */
const MAX_LOOKUPS = 5000

/**
 * Copies all readable rows of a damaged table, which must have two columns. Returns false if it detects that
 * rows are missing.
 */
export async function copyReadableRows(
  damagedDatabase: SQLiteDatabase,
  newDatabase: SQLiteDatabase,
  tableName: string,
) {
  let isComplete = true

  const read = (clauses: string, ...values: number[]) =>
    damagedDatabase
      .getAllAsync<Row>(`SELECT rowid AS place, * FROM ${tableName} ${clauses}`, ...values)
      .catch((error) => {
        if (!isDamageError(error)) throw error
      })

  async function insertRows(rows: readonly Row[]) {
    for (const row of rows) {
      const values = Object.values(row).slice(1)
      if (values.includes(null)) isComplete = false
      else
        await newDatabase.runAsync(`INSERT OR REPLACE INTO ${tableName} VALUES (?, ?)`, ...values)
    }
  }

  /**
   * Copies rows in the given order until it reaches damage. Returns the id of the last row before the damage,
   * or undefined if all rows are readable. Reads by offset, because damaged rows can have wrong ids.
   */
  async function copyUntilDamage(order: 'ASC' | 'DESC', start: number) {
    let rowId = start
    let offset = 0
    let count = BATCH_SIZE
    while (count > 0) {
      const rows = await read(`ORDER BY rowid ${order} LIMIT ? OFFSET ?`, count, offset)
      if (rows?.length === 0) return undefined
      // If a batch fails, try a smaller one.
      count = rows ? BATCH_SIZE : Math.floor(count / 2)
      if (!rows) continue
      await insertRows(rows)
      offset += rows.length
      for (const row of rows) {
        const next = Number(row.place)
        if (order === 'ASC' ? next <= rowId : next >= rowId) isComplete = false
        rowId = next
      }
    }
    return rowId
  }

  const before = await copyUntilDamage('ASC', 0)
  if (before === undefined) return isComplete
  const after = await copyUntilDamage('DESC', Number.POSITIVE_INFINITY)
  const isNothingLeft = before === 0 && after === Number.POSITIVE_INFINITY
  if (after === undefined || isNothingLeft) return false
  const first = Math.max(before + 1, Number.isFinite(after) ? after - MAX_LOOKUPS : 0)
  for (let rowId = first; rowId < Math.min(after, first + MAX_LOOKUPS); rowId++) {
    await insertRows((await read('WHERE rowid = ?', rowId)) ?? [])
  }
  return false
}
