import { SturdyTable } from '@/core/platform/sturdyTable'
import { type LogStorage, OutdatedLogError, type StoredEntry } from './log'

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
          'SELECT position FROM log WHERE position > 0 ORDER BY position',
        )
        const positions = rows.map(({ position }) => position)
        // SQLite trusts the order in which they lie there.
        if (positions.some((position, index) => position <= (positions[index - 1] ?? 0))) {
          throw new Error('The log is malformed')
        }
        return positions
      }),

    read: (first, last) =>
      table.run((database) =>
        database.getAllAsync<StoredEntry>(
          'SELECT position, entry FROM log WHERE position BETWEEN ? AND ? ORDER BY position',
          first,
          last,
        ),
      ),

    async append(last, entries) {
      let position = last
      await table.run(async (database) => {
        const [present] = await database.getAllAsync<{ last: number | null }>(
          'SELECT max(position) AS last FROM log',
        )
        // The table has moved. What was taken of the entries is not given again.
        if (position > last || (present?.last ?? 0) !== last) throw new OutdatedLogError()
        await database.withTransactionAsync(async () => {
          for (const entry of entries) {
            position += 1
            await database.runAsync(
              'INSERT INTO log (position, entry) VALUES (?, ?)',
              position,
              entry,
            )
          }
        })
      })
      return position
    },

    async remove(first, last) {
      await table.run((database) =>
        database.runAsync('DELETE FROM log WHERE position BETWEEN ? AND ?', first, last),
      )
    },

    forgetDamaged: () => table.forgetDamaged(),

    close: () => table.close(),
  }
}
