import type { SQLiteDatabase } from 'expo-sqlite'

/** What SQLite says of a file whose bits have changed. The app may write to all of its files. */
const DAMAGE = /malformed|not a database|readonly/

export const isDamage = (error: unknown) => DAMAGE.test(String(error))

/** So many rows that follow each other may lie on one damaged page, or on a few. */
const MOST_LOST = 1000
const ROWS_AT_ONCE = 50

/**
 * Copies what SQLite still gives of a table with two columns. Answers whether that was all, as far as anybody
 * can tell.
 */
export async function copyReadable(from: SQLiteDatabase, to: SQLiteDatabase, table: string) {
  const select = `SELECT rowid AS place, * FROM ${table} WHERE rowid >= ? ORDER BY rowid LIMIT ?`
  let isComplete = true
  let place = 0
  let count = ROWS_AT_ONCE
  let lost = 0
  while (lost < MOST_LOST) {
    const rows = await from
      .getAllAsync<Record<string, string | number | null>>(select, place, count)
      .catch((error) => {
        if (!isDamage(error)) throw error
      })
    if (rows?.length === 0) return isComplete
    if (rows) {
      lost = 0
      for (const row of rows) {
        const [rowPlace, ...values] = Object.values(row)
        // Where places are damaged, rows may come out of order.
        place = Math.max(place, Number(rowPlace)) + 1
        if (values.includes(null)) isComplete = false
        else await to.runAsync(`INSERT OR REPLACE INTO ${table} VALUES (?, ?)`, ...values)
      }
    } else if (count === 1) {
      isComplete = false
      place += 1
      lost += 1
    }
    // One by one, where several together fail.
    count = rows ? ROWS_AT_ONCE : 1
  }
  return false
}
