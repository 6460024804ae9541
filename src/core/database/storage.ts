import { SturdyTable } from '@/core/platform/sturdyTable'
import { type LogStorage, OutdatedLogError, type StoredEntry } from './log'

/** Positions are SQLite's own row numbers, which it still knows when the description of the table is damaged. */
export async function openStorage(): Promise<LogStorage> {
  const table = new SturdyTable({
    file: 'records.db',
    name: 'log',
    columns: 'position INTEGER PRIMARY KEY, entry TEXT NOT NULL',
    // An entry in which nothing can be read.
    noteLoss: "INSERT INTO log (entry) VALUES ('lost')",
  })

  return {
    positions: () =>
      table.run(async (database) => {
        const rows = await database.getAllAsync<{ position: number }>(
          // A flipped bit can make a position 0, which none has.
          'SELECT rowid AS position FROM log WHERE rowid > 0 ORDER BY rowid',
        )
        return rows.map(({ position }) => position)
      }),

    read: (first, last) =>
      table.run((database) =>
        database.getAllAsync<StoredEntry>(
          'SELECT rowid AS position, entry AS entry FROM log WHERE rowid BETWEEN ? AND ? ORDER BY rowid',
          first,
          last,
        ),
      ),

    async append(last, entries) {
      let position = last
      await table.run(async (database) => {
        const [present] = await database.getAllAsync<{ last: number | null }>(
          'SELECT max(rowid) AS last FROM log WHERE rowid > 0',
        )
        // The table has moved. What was taken of the entries is not given again.
        if (position > last || (present?.last ?? 0) !== last) throw new OutdatedLogError()
        await database.withTransactionAsync(async () => {
          for (const entry of entries) {
            position += 1
            await database.runAsync('INSERT INTO log (rowid, entry) VALUES (?, ?)', position, entry)
          }
        })
      })
      return position
    },

    async remove(first, last) {
      await table.run((database) =>
        database.runAsync('DELETE FROM log WHERE rowid BETWEEN ? AND ?', first, last),
      )
    },

    forgetDamaged: () => table.forgetDamaged(),

    close: () => table.close(),
  }
}
