import { RecoverableTable } from '@/core/platform/RecoverableTable'
import { LogConflictError, type LogStorage, type StoredEntry } from './logStorage'

/**
 * Opens the log in SQLite. Positions are row ids, which SQLite can read even if the column names are damaged.
 */
export async function openStorage(): Promise<LogStorage> {
  const table = new RecoverableTable({
    file: 'records.db',
    name: 'log',
    columns: 'position INTEGER PRIMARY KEY, entry TEXT NOT NULL',
    // Inserts an invalid entry, which makes the next start report the damage.
    recordLossSql: "INSERT INTO log (entry) VALUES ('lost')",
  })

  return {
    getPositions: () =>
      table.run(async (database) => {
        const rows = await database.getAllAsync<{ position: number }>(
          // Damage on the disk can change a position to 0, which no entry has.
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
        const [newest] = await database.getAllAsync<{ last: number | null }>(
          'SELECT max(rowid) AS last FROM log WHERE rowid > 0',
        )
        // If the database file is damaged, the table is moved to a new file and this function runs again. It
        // cannot continue then, because some of the `entries` have already been consumed.
        if (position > last || (newest?.last ?? 0) !== last) throw new LogConflictError()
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

    deleteDamagedFiles: () => table.deleteDamagedFiles(),

    close: () => table.close(),
  }
}
