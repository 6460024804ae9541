import type { SQLiteDatabase } from 'expo-sqlite'

/** What SQLite says of a file whose bits have changed. The app may write to all of its files. */
const DAMAGE = /malformed|not a database|unsupported file format|no (such )?column|readonly/

export const isDamage = (error: unknown) => DAMAGE.test(String(error))

type Row = Record<string, string | number | null>

const ROWS_AT_ONCE = 50
/** Where several pages are damaged, rows between them are looked for one by one, and no more than these. */
const MOST_LOOKUPS = 5000

/**
 * Copies what SQLite still gives of a table with two columns. Answers whether that was all, as far as anybody
 * can tell.
 */
export async function copyReadable(from: SQLiteDatabase, to: SQLiteDatabase, table: string) {
  let isComplete = true

  const read = (rest: string, ...values: number[]) =>
    from
      .getAllAsync<Row>(`SELECT rowid AS place, * FROM ${table} ${rest}`, ...values)
      .catch((error) => {
        if (!isDamage(error)) throw error
      })

  async function copy(rows: readonly Row[]) {
    for (const row of rows) {
      const values = Object.values(row).slice(1)
      if (values.includes(null)) isComplete = false
      else await to.runAsync(`INSERT OR REPLACE INTO ${table} VALUES (?, ?)`, ...values)
    }
  }

  /**
   * Copies rows as they lie there, since a damaged place leads astray who looks for the next one. Answers
   * where the damage begins, or nothing when there is none.
   */
  async function copyUntilDamage(order: 'ASC' | 'DESC', start: number) {
    let place = start
    let offset = 0
    let count = ROWS_AT_ONCE
    while (count > 0) {
      const rows = await read(`ORDER BY rowid ${order} LIMIT ? OFFSET ?`, count, offset)
      if (rows?.length === 0) return undefined
      // Fewer at a time, where several together fail.
      count = rows ? ROWS_AT_ONCE : Math.floor(count / 2)
      if (!rows) continue
      await copy(rows)
      offset += rows.length
      for (const row of rows) {
        const next = Number(row.place)
        if (order === 'ASC' ? next <= place : next >= place) isComplete = false
        place = next
      }
    }
    return place
  }

  const before = await copyUntilDamage('ASC', 0)
  if (before === undefined) return isComplete
  const after = await copyUntilDamage('DESC', Number.POSITIVE_INFINITY)
  const isNothingLeft = before === 0 && after === Number.POSITIVE_INFINITY
  if (after === undefined || isNothingLeft) return false
  const first = Math.max(before + 1, Number.isFinite(after) ? after - MOST_LOOKUPS : 0)
  for (let place = first; place < Math.min(after, first + MOST_LOOKUPS); place++) {
    await copy((await read('WHERE rowid = ?', place)) ?? [])
  }
  return false
}
